/*
 * Describes the company's settings for sharing, which its profile holds under `wx_share`. The
 * image and both texts have a flag each, so a text can be there while its flag is off.
 */
import { flag, named, record, text, type ValueOf } from '#/base/records/record'

/** What the company shows when it shares something to WeChat. */
export const WXShare = record({
  showAuntieJob: named('show_auntie_job', flag),
  enabledInterviewImage: named('enable_interview_image', flag),
  interviewImage: named('interview_image', text),
  enabledEvaluationDesc: named('enable_evaluation_desc', flag),
  evaluationDesc: named('evaluation_desc', text),
  enabledMicroSiteDesc: named('enable_micro_site_desc', flag),
  microSiteDesc: named('micro_site_desc', text),
})
export type WXShare = ValueOf<typeof WXShare>
