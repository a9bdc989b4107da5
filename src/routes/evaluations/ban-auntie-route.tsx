import { evaluateApi } from '#/api/evaluate-api'
import type { RouteProps } from '#/common/navigation/route-types'
import { remotePaths } from '#/common/uploads/upload-checks'
import { FormScreen } from '#/widgets/form/form-screen'
import { useForm } from '#/widgets/form/use-form'
import { Card } from '#/widgets/frame/card'
import { photosUploaded, RemarkGroup, type RemarkValues } from './remark-group'

/** Notes why an auntie belongs on the blacklist, which puts her there. */
export function BanAuntieRoute({
  args: { unicode, title = '列入黑名单' },
  close,
}: RouteProps<'/evaluations/ban'>) {
  const form = useForm<RemarkValues>()
  return (
    <FormScreen
      form={form}
      title={title}
      buttonText="保 存"
      checks={{ photos: photosUploaded, comment: '请填写黑名单备注' }}
      save={({ comment, photos }) =>
        evaluateApi.ban({ unicode, comment, images: remotePaths(photos) })
      }
      savedText="保存成功"
      onSaved={() => close(true)}
    >
      <Card className="text-danger">黑名单信息仅内部查看</Card>
      <RemarkGroup
        title="黑名单备注："
        hintText="请填写将该阿姨列入黑名单的原因、描述等内容。"
        rows={form.rows}
      />
    </FormScreen>
  )
}
