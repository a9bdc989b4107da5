import { evaluateApi } from '#/api/evaluate-api'
import { remotePaths } from '#/common/uploads/upload-checks'
import type { Aspect } from '#/models/api/evaluate/evaluation-content'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { FlagTile } from '#/widgets/form/switch-tile'
import { useForm } from '#/widgets/form/use-form'
import { photosUploaded, RemarkGroup, type RemarkValues } from './remark-group'
import { Scorer } from './scorer'

type Values = RemarkValues & Record<Aspect, number> & { shown: boolean }

const aspects = ['skill', 'manner', 'duty', 'morals'] as const

/** A member of staff scores an auntie, and says why. */
export function EvaluateRoute({ unicode }: { unicode: string }) {
  const form = useForm<Values>({ shown: true, skill: 5, manner: 5, duty: 5, morals: 5 })
  return (
    <FormScreen
      form={form}
      title="老师备注"
      buttonText="保 存"
      checks={{ photos: photosUploaded, comment: '请填写备注内容' }}
      save={({ photos, ...remark }) =>
        evaluateApi.evaluate({ unicode, ...remark, images: remotePaths(photos) })
      }
      savedText="评价成功"
    >
      <FormGroup>
        <FlagTile label="简历上是否显示" controller={form.rows.shown} />
      </FormGroup>
      <FormGroup title="工作考评打分：">
        {aspects.map(aspect => (
          <Scorer key={aspect} aspect={aspect} controller={form.rows[aspect]} />
        ))}
      </FormGroup>
      <RemarkGroup
        title="备注内容："
        hintText="请填写该阿姨的考试评价，阿姨信息备注，面试情况，阿姨近况等内容。"
        rows={form.rows}
      />
    </FormScreen>
  )
}
