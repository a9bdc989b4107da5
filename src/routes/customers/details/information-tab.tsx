import { formatCnYMD } from '#/base/dates/dates'
import { type Loaded, useLoad } from '#/common/loading/use-load'
import { birthplaceOf } from '#/domains/people/id-card'
import { type DistrictsPickerValue, formatDistricts } from '#/models/places/district'
import { AgeRange, SalaryRange } from '#/models/values/age-salary-ranges'
import type { CustomerDetails } from '#/routes/customers/load-customer'
import { Card, CardStack } from '#/widgets/frame/card'
import { ValueRow } from '#/widgets/frame/value-row'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import type { CustomerProps } from './customer-props'

/** All that is known of the customer; what is missing stands there in grey. */
export function InformationTab({ customer, loaded }: CustomerProps) {
  const { birthplaceProvinceId, birthplaceCityId } = customer
  const query = { birthplaceProvinceId, birthplaceCityId }
  const birthplace = useLoad({ load: birthplaceOf, query })
  return (
    <ReloadableView loaded={loaded}>
      {customer => (
        <CardStack>
          {Object.entries(sectionsOf(customer, birthplace)).map(([title, rows]) => (
            <Card key={title} title={title} className="pb-1">
              {rows.map(([label, value, missing = '未填写']) => (
                <div key={label} className="border-line border-t py-2">
                  <ValueRow label={<span className="mr-3 text-body">{label}</span>} align="end">
                    <span className={value ? 'text-accent' : 'text-hint'}>{value || missing}</span>
                  </ValueRow>
                </div>
              ))}
            </Card>
          ))}
        </CardStack>
      )}
    </ReloadableView>
  )
}

type Row = [label: string, value: string | undefined, missing?: string]

const counted = (count = 0, unit = '') => (count > 0 ? `${count}${unit}` : undefined)

function sectionsOf(
  customer: CustomerDetails,
  birthplace: Loaded<DistrictsPickerValue | undefined>,
): Record<string, Row[]> {
  const { salary } = customer
  const { data: place, state } = birthplace
  return {
    用工需求: [
      ['月工资范围', salary && SalaryRange.formatter(salary), '面议'],
      ['工作内容', customer.jobContents],
      ['休息时间', customer.workRestDesc],
      ['学历要求', customer.education?.name, '不限'],
      ['年龄要求', AgeRange.formatter(customer.age), '不限'],
      ['经验要求', customer.experience?.name, '不限'],
      ['是否住家', customer.liveIn?.name, '不限'],
      ['性别要求', customer.gender?.name, '不限'],
    ],
    客户情况: [
      ['家庭成员数量', counted(customer.familyMembersCount, '人')],
      ['家庭成员描述', customer.familyMembersDesc],
      ['房屋面积', counted(customer.houseSize, '平米')],
      ['预产期', formatCnYMD(customer.due)],
      ['宝宝生日', formatCnYMD(customer.babyBirthday)],
    ],
    客户身份证信息: [
      ['身份证号', customer.idcardNo],
      ['姓名', customer.idcardName],
      ['籍贯', place && formatDistricts(place), state === 'loading' ? '' : undefined],
      ['生日', formatCnYMD(customer.birthday)],
    ],
  }
}
