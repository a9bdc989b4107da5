import { companyApi } from '#/api/company-api'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { useLoad } from '#/common/loading/use-load'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { Media } from '#/common/uploads/media'
import { savedAddress } from '#/common/uploads/stored-address'
import { uploaded } from '#/common/uploads/upload-checks'
import type { WXShare } from '#/models/company/wx-share'
import { ChoiceSingleMediaTile } from '#/widgets/form/choices/choice-single-media-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen, PendingFormScreen } from '#/widgets/form/form-screen'
import { TextArea } from '#/widgets/form/inputs/text-area'
import { FlagTile } from '#/widgets/form/switch-tile'
import { useForm } from '#/widgets/form/use-form'
import { AdminerHeader } from './adminer-header'

const title = '微信分享设置'
const header = <AdminerHeader title={title} />

interface ShareValues extends Omit<WXShare, 'interviewImage'> {
  interviewImage?: Media
}

const checkImage = uploaded({
  missing: '请上传视频面试分享图片',
  failed: '视频面试分享图片上传失败，请重新上传',
})

function storedValues(): ShareValues {
  const { interviewImage, ...share } = profileNotifier.company?.wxShare ?? {}
  return { ...share, interviewImage: Media.stored(interviewImage) }
}

/** What the sign-in has told may be old by now. */
async function loadValues() {
  await profileNotifier.refresh()
  return storedValues()
}

export function WXShareSettingsRoute() {
  const stored = useLoad({ load: loadValues })
  if (!stored.data) return <PendingFormScreen title={title} header={header} loaded={stored} />
  return <ShareForm stored={stored.data} />
}

function ShareForm({ stored }: { stored: ShareValues }) {
  const form = useForm(stored, loadValues)
  const { rows, values } = form

  return (
    <FormScreen
      form={form}
      title={title}
      header={header}
      buttonText="保 存"
      disabled={!form.isTouched}
      staysOpen
      checks={{
        interviewImage: (image, values) => values.enabledInterviewImage && checkImage(image),
        evaluationDesc: (text, values) =>
          values.enabledEvaluationDesc && isWhiteSpaceOrNull(text) && '请填写雇主评价分享描述',
        microSiteDesc: (text, values) =>
          values.enabledMicroSiteDesc && isWhiteSpaceOrNull(text) && '请填写微网站分享描述',
      }}
      savingText="正在保存信息..."
      save={saveShare}
      savedText="保存成功"
      // What is switched off was not sent, and still counts as changed. The picture is the form's own:
      // the stored one, built anew, would not equal it.
      onSaved={(_, { enabledInterviewImage, interviewImage }) =>
        form.settle({ ...storedValues(), ...(enabledInterviewImage && { interviewImage }) })
      }
    >
      <FormGroup>
        <FlagTile label="阿姨分享是否显示岗位" controller={rows.showAuntieJob} />
      </FormGroup>
      <FormGroup>
        <FlagTile label="自定义视频面试分享图片" controller={rows.enabledInterviewImage} />
        {values.enabledInterviewImage && (
          <ChoiceSingleMediaTile label="视频面试分享图片" controller={rows.interviewImage} />
        )}
      </FormGroup>
      <FormGroup>
        <FlagTile label="自定义雇主评价分享描述" controller={rows.enabledEvaluationDesc} />
        {values.enabledEvaluationDesc && (
          <TextArea hintText="雇主评价分享描述" controller={rows.evaluationDesc} />
        )}
      </FormGroup>
      <FormGroup>
        <FlagTile label="自定义微网站分享描述" controller={rows.enabledMicroSiteDesc} />
        {values.enabledMicroSiteDesc && (
          <TextArea hintText="微网站分享描述" controller={rows.microSiteDesc} />
        )}
      </FormGroup>
    </FormScreen>
  )
}

/** What is switched off is not sent: it stays as it was, for when it is switched on again. */
async function saveShare(values: ShareValues) {
  const flags = {
    showAuntieJob: !!values.showAuntieJob,
    enabledInterviewImage: !!values.enabledInterviewImage,
    enabledEvaluationDesc: !!values.enabledEvaluationDesc,
    enabledMicroSiteDesc: !!values.enabledMicroSiteDesc,
  }
  const image = flags.enabledInterviewImage ? values.interviewImage : undefined
  const share = {
    ...flags,
    ...(flags.enabledEvaluationDesc && { evaluationDesc: values.evaluationDesc }),
    ...(flags.enabledMicroSiteDesc && { microSiteDesc: values.microSiteDesc }),
  }
  await companyApi.updateWXShareConfigs({ ...share, interviewImage: image?.remotePath })
  const stored = profileNotifier.company?.wxShare
  profileNotifier.changeCompany({
    wxShare: { ...stored, ...share, interviewImage: savedAddress(image) ?? stored?.interviewImage },
  })
}
