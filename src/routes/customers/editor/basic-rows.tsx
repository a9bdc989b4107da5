import { jobUtils } from '#/common/reference/job-utils'
import { staffUtils } from '#/common/reference/staff-utils'
import { CustomerReferenceTile } from '#/domains/customers/customer-reference-tile'
import { LocationTile } from '#/domains/places/location-tile'
import type { CustomerDetails } from '#/routes/customers/load-customer'
import { ChoiceMultiTile } from '#/widgets/form/choices/choice-multi-tile'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { StoredPhoneTile } from '#/widgets/form/inputs/stored-phone-tile'
import { TextArea } from '#/widgets/form/inputs/text-area'
import type { CustomerRows } from './customer-values'

/** The rows that every customer has. `stored` is none for a new one. */
export function BasicRows({ rows, stored }: { rows: CustomerRows; stored?: CustomerDetails }) {
  return (
    <>
      <FormGroup>
        {stored && <StringInputTile label="编号" hintText="请输入编号" controller={rows.code} />}
        <ChoiceMultiTile
          label="需求"
          hintText="请输选择需求"
          pickerType="normal"
          choices={jobUtils.periodJobs}
          valueFormatter={jobs => jobs.map(({ name }) => name).join(',')}
          controller={rows.jobs}
        />
        <CustomerReferenceTile label="来源" hintText="请选择来源" controller={rows.reference} />
        <StringInputTile label="姓名" hintText="请输入客户姓名" controller={rows.name} />
        <StoredPhoneTile
          label="电话"
          stored={stored?.mobile}
          hintText={stored ? undefined : '请输入客户联系电话'}
          controller={rows.mobile}
        />
        {!stored && (
          <StringInputTile label="编号" hintText="如未填写，系统自动生成" controller={rows.code} />
        )}
        <StoredPhoneTile
          label="紧急联系方式"
          stored={stored?.emergencyMobile}
          hintText={stored ? undefined : '请输入紧急联系方式'}
          controller={rows.emergencyMobile}
        />
        <LocationTile label="客户地址" hintText="点击选择" editable controller={rows.location} />
        <ChoiceSingleTile
          label="客户归属"
          hintText="请输选择客户归属"
          pickerType="cupertino"
          choices={staffUtils.allStaffs}
          controller={rows.staff}
        />
      </FormGroup>
      <FormGroup title="工作内容">
        <TextArea
          hintText="您可以备注客户额外的情况(比如: 生产医院、宝宝、老人情况)"
          controller={rows.jobContents}
        />
      </FormGroup>
      <FormGroup title="内部备注">
        <TextArea hintText="您可以填写内部备注" controller={rows.remark} />
      </FormGroup>
    </>
  )
}
