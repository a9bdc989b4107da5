import { customerApi } from '#/api/customer-api'
import { useLoad } from '#/common/loading/use-load'
import { pushPopup } from '#/common/navigation/navigator'
import type { RouteProps } from '#/common/navigation/route-types'
import { ComplaintStatus } from '#/models/values/statuses'
import { SuccessButton } from '#/widgets/controls/buttons'
import { FormPopup } from '#/widgets/form/form-popup'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useSave } from '#/widgets/form/save-form'
import { useForm } from '#/widgets/form/use-form'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { useLayer } from '#/widgets/frame/use-layer'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { confirm } from '#/widgets/overlays/dialogs'
import { ComplaintCard } from './complaint-card'

/** One complaint, which is followed up until it is closed. */
export function ComplaintDetailsRoute({
  args: { id },
}: RouteProps<'/customers/complaints/details'>) {
  const complaint = useLoad({
    load: customerApi.complaintDetails,
    query: { id },
    on: ['complaints'],
  })
  const isOpen = complaint.data && complaint.data.processStatus !== ComplaintStatus.processed
  return (
    <Screen
      header={<AppBar centerTitle title="投诉详情" />}
      footer={
        isOpen && (
          <BottomButton onPressed={() => pushPopup(<ProcessPopup id={id} />)}>处 理</BottomButton>
        )
      }
    >
      <ReloadableView loaded={complaint}>
        {complaint => (
          <CardStack>
            <ComplaintCard complaint={complaint} />
          </CardStack>
        )}
      </ReloadableView>
    </Screen>
  )
}

const confirmClosing = () =>
  confirm('确认是否完结该投诉？', { message: '完结后将不能进行后续操作。' })

function ProcessPopup({ id }: { id: number }) {
  const { close } = useLayer()
  const form = useForm<{ remark: string }>()

  const savingAs = (status: ComplaintStatus) => ({
    checks: { remark: '请输入处理备注' },
    checksGravity: 'bottom' as const,
    beforeSave: status === ComplaintStatus.processed ? confirmClosing : undefined,
    save: ({ remark }: { remark?: string }) => customerApi.processComplaint({ id, status, remark }),
    onSaved: () => close(),
  })

  const finish = useSave(form, savingAs(ComplaintStatus.processed))

  return (
    <FormPopup
      form={form}
      title="处理投诉"
      buttonText="继续跟进"
      {...savingAs(ComplaintStatus.processing)}
      otherButton={
        <SuccessButton className="flex-1" onPressed={finish}>
          投诉处理完结
        </SuccessButton>
      }
    >
      <StringInputTile
        label="处理备注"
        hintText="您可以备注处理进展内容。"
        keyboardType="multiline"
        controller={form.rows.remark}
      />
    </FormPopup>
  )
}
