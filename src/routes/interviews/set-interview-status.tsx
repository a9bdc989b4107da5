import { interviewApi } from '#/api/interview-api'
import { pushPopup } from '#/common/navigation/navigator'
import { type Interview, showTypes } from '#/models/api/interview/interview-content'
import { InterviewStatus } from '#/models/values/statuses'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { FormPopup } from '#/widgets/form/form-popup'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'
import { confirm } from '#/widgets/overlays/dialogs'

const { cancelled, failed, success } = InterviewStatus

/** From these there is no way on. */
export const hasEnded = (status?: InterviewStatus) =>
  status === cancelled || status === failed || status === success

export function setInterviewStatus(interview: Interview) {
  return pushPopup(<StatusForm interview={interview} />)
}

/** The service tells of one interview only in the list of its day. */
async function loadStatus({ id, time }: Interview) {
  const day = { start: time, end: time, showType: showTypes.schedule }
  const { list = [] } = await interviewApi.interviews({ page: 1, limit: 1000, ...day })
  const stored = list.find(other => other.id === id)
  return stored && { status: stored.status }
}

function StatusForm({ interview }: { interview: Interview }) {
  const { id, status } = interview
  const form = useForm<{ status: InterviewStatus; remark: string }>({ status }, () =>
    loadStatus(interview),
  )
  return (
    <FormPopup
      form={form}
      title="修改面试状态"
      cancelText="取 消"
      buttonText="修 改"
      checks={{ status: '请选择状态', remark: '请输入备注' }}
      checksGravity="bottom"
      beforeSave={async ({ status }) =>
        !hasEnded(status) ||
        confirm('确认是否完结该面试安排？', { message: '完结后将不能进行后续操作。' })
      }
      save={values => interviewApi.setInterviewStatus({ id, ...values })}
    >
      <ChoiceSingleLabelTile
        label="状态"
        choices={InterviewStatus.values}
        controller={form.rows.status}
      />
      <StringInputTile
        label="备注"
        hintText="您可以备注修改原因等内容。"
        keyboardType="multiline"
        controller={form.rows.remark}
      />
    </FormPopup>
  )
}
