import { contractApi } from '#/api/contract-api'
import { formatCn } from '#/base/dates/dates'
import { useLoad } from '#/common/loading/use-load'
import type { RouteProps } from '#/common/navigation/route-types'
import { jobUtils } from '#/common/reference/job-utils'
import { PeriodTile, wholePeriod } from '#/domains/contracts/period-tile'
import { notNegative } from '#/domains/finances/not-negative'
import { MainBar } from '#/domains/shell/main-bar'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen, PendingFormScreen } from '#/widgets/form/form-screen'
import { IntInputTile, StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'
import { AuntieTile, auntieChecks, SalaryTiles } from './auntie-rows'
import { type ContractDraft, type ContractValues, loadDraft, requestOf } from './contract-values'
import { ExtraTerms } from './extra-terms'

const editTitle = '修改合同'

export function NewContractRoute({ args: { customer } }: RouteProps<'/contracts/new'>) {
  const draft = { customerUnicode: customer.unicode, values: { customerName: customer.name } }
  return <ContractForm draft={draft} />
}

export function EditContractRoute({ args: { unicode } }: RouteProps<'/contracts/edit'>) {
  const draft = useLoad({ load: loadDraft, query: unicode })
  if (!draft.data)
    return (
      <PendingFormScreen title={editTitle} header={<MainBar title={editTitle} />} loaded={draft} />
    )
  return <ContractForm draft={draft.data} />
}

const note = 'px-3 py-1 text-hint text-xs leading-relaxed'

function ContractForm({ draft }: { draft: ContractDraft }) {
  const { unicode } = draft
  const form = useForm<ContractValues>(
    draft.values,
    unicode ? () => loadDraft(unicode).then(({ values }) => values) : undefined,
  )
  const { rows, values } = form
  // Who the parties are, and for what work, is settled with the signing.
  const isSigned = !!draft.unicode
  const title = isSigned ? editTitle : '添加新合同'

  return (
    <FormScreen
      form={form}
      title={title}
      header={<MainBar title={title} />}
      buttonText="保 存"
      checks={{
        customerMobile: mobile => !isSigned && !mobile && '请输入客户手机',
        customerName: '请输入客户姓名',
        job: '请选择合同类型',
        period: wholePeriod('请选择合同期限'),
        ...auntieChecks,
        // The wage was typed for the auntie whom the screen named then.
        auntie: auntie =>
          auntie
            ? auntie.unicode !== values.auntie?.unicode && '服务人员已更换，请核对后再保存'
            : auntieChecks.auntie,
        customerServiceFee: notNegative('客户服务费'),
        earnestAmount: notNegative('约定定金'),
        remainingAmount: notNegative('约定尾款'),
      }}
      savingText={isSigned ? '修改合同...' : '添加新合同...'}
      save={values => contractApi.saveContract(requestOf(draft, values))}
      savedText={isSigned ? '合同修改成功' : '新合同添加成功'}
    >
      {isSigned ? (
        <div className={note}>
          <p>
            录入时间:<span className="ml-1 text-accent">{formatCn(draft.createTime) ?? '--'}</span>
          </p>
          <p>
            合同编号:<span className="ml-1 text-accent">{draft.code ?? '--'}</span>
          </p>
          <p>如下内空和真实合同显示一致, 将会自动添加到电子合同中</p>
        </div>
      ) : (
        <div className={note}>
          <p>录入时间: 系统自动生成</p>
          <p>合同编号: 系统自动生成</p>
          <p>如下内容和真实合同显示一致, 将会自动添加到电子合同中</p>
        </div>
      )}
      <FormGroup>
        <StringInputTile
          label="客户手机"
          hintText="请输入客户手机"
          keyboardType="numeric"
          readOnly={isSigned}
          controller={rows.customerMobile}
        />
        <StringInputTile
          label="客户姓名"
          hintText="请输入客户姓名"
          readOnly={isSigned}
          controller={rows.customerName}
        />
        <ChoiceSingleTile
          pickerType="normal"
          label="合同类型"
          hintText="请选择合同类型"
          choices={jobUtils.periodJobs}
          readOnly={isSigned}
          controller={rows.job}
        />
        <PeriodTile label="合同期限" controller={rows.period} />
        <AuntieTile readOnly={isSigned} controller={rows.auntie} />
        <IntInputTile
          label="客户服务费(元)"
          hintText="客户支付的服务费"
          controller={rows.customerServiceFee}
        />
        <SalaryTiles rows={rows} />
      </FormGroup>
      <ExtraTerms form={form} />
      <div className={note}>
        <p>提示: 添加合同, 将自动在上户前7天, 添加一个上户提醒。</p>
        <p>阿姨下户前7天, 添加一个合同到期提醒(详见手机软件首页)。</p>
      </div>
    </FormScreen>
  )
}
