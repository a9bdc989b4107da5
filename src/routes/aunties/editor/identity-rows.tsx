import { formatCnYMD } from '#/base/dates/dates'
import { useToday } from '#/common/clock/use-clock'
import { basicsUtils } from '#/common/reference/basics-utils'
import { districtUtils } from '#/common/reference/district-utils'
import type { IdentificationType } from '#/models/api/auntie/details-content'
import { Animal, Constellation, Gender, Hukou } from '#/models/values/personal-values'
import { Nationality } from '#/models/values/reference-values'
import { IconButton } from '#/widgets/controls/icon-button'
import { ChoiceDateTile } from '#/widgets/form/choices/choice-date-tiles'
import { ChoiceDistrictTile } from '#/widgets/form/choices/choice-district-tile'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { StoredPhoneTile } from '#/widgets/form/inputs/stored-phone-tile'
import { TextTile } from '#/widgets/form/text-tile'
import AddressBook from '~icons/ph/address-book'
import type { IdentityEntry } from './identity-entry'
import { NameAndNumberRows } from './name-and-number-rows'

interface IdentityRowsProps {
  entry: IdentityEntry
  type: IdentificationType
  /** None for somebody new. */
  storedPhones?: { mobile?: string; emergencyMobile?: string }
}

/** Her phones, and what her identity card or her passport says. */
export function IdentityRows({ entry, type, storedPhones }: IdentityRowsProps) {
  const { rows } = entry
  return (
    <>
      <FormGroup>
        <StoredPhoneTile
          label="电话"
          stored={storedPhones?.mobile}
          hintText={storedPhones ? undefined : '请输入阿姨电话'}
          controller={rows.mobile}
          suffixIcon={
            <IconButton label="从通讯录选择" className="text-accent" onPressed={entry.pickContact}>
              <AddressBook className="size-5.5" />
            </IconButton>
          }
        />
        <StoredPhoneTile
          label="紧急电话"
          stored={storedPhones?.emergencyMobile}
          hintText={storedPhones ? undefined : '请输入紧急电话'}
          controller={rows.emergencyMobile}
        />
      </FormGroup>
      <FormGroup>
        <NameAndNumberRows entry={entry} hasIdCard={type === 'idcard'} />
        {type === 'idcard' ? <IdCardRows entry={entry} /> : <PassportRows entry={entry} />}
      </FormGroup>
      <FormGroup>
        <ChoiceSingleTile
          label="生肖"
          hintText="请选择阿姨生肖"
          pickerType="cupertino"
          choices={Animal.values}
          controller={rows.animal}
        />
        <ChoiceSingleTile
          label="星座"
          hintText="请选择阿姨星座"
          pickerType="cupertino"
          choices={Constellation.values}
          choiceFormatter={Constellation.formatter}
          controller={rows.constellation}
        />
      </FormGroup>
    </>
  )
}

const fromNumber = <span className="text-hint">请输入身份号自动识别</span>
const nationalityPins = [Nationality.han]

function IdCardRows({ entry: { rows } }: { entry: IdentityEntry }) {
  return (
    <>
      <TextTile
        label="生日"
        hintText={fromNumber}
        valueFormatter={formatCnYMD}
        controller={rows.birthday}
      />
      <ChoiceDistrictTile label="籍贯" hintText="请选择阿姨籍贯" controller={rows.birthplace} />
      <ChoiceSingleLabelTile
        label="户口类型"
        choices={Hukou.values}
        crossAxisCount={2}
        controller={rows.hukou}
      />
      <ChoiceSingleLabelTile
        label="民族"
        choices={basicsUtils.nationalities}
        pins={nationalityPins}
        controller={rows.nationality}
      />
      <TextTile label="性别" hintText={fromNumber} controller={rows.gender} />
    </>
  )
}

/** No number tells birthday and gender here, so they are picked. */
function PassportRows({ entry: { rows, setBirthday } }: { entry: IdentityEntry }) {
  const today = useToday()
  return (
    <>
      <StringInputTile label="护照类型" hintText="请输入护照类型" controller={rows.passportType} />
      <ChoiceSingleTile
        label="国家名称"
        hintText="请选择国家"
        pickerType="keyedlist"
        choices={districtUtils.countries}
        controller={rows.country}
      />
      <StringInputTile
        label="护照编号"
        isNumber
        hintText="请输入护照编号"
        controller={rows.passportNo}
      />
      <ChoiceDateTile
        label="生日"
        hintText="请选择阿姨生日"
        maxDate={today}
        nullValue={new Date(1980, 0, 1)}
        controller={rows.birthday}
        onValueChanged={setBirthday}
      />
      <StringInputTile label="籍贯" hintText="请输入阿姨籍贯" controller={rows.foreignBirthplace} />
      <ChoiceSingleLabelTile
        label="性别"
        choices={Gender.values}
        crossAxisCount={2}
        controller={rows.gender}
      />
      <StringInputTile
        label="签发机构"
        hintText="请选择签发机构"
        controller={rows.passportIssuer}
      />
      <ChoiceDateTile
        label="签发日期"
        hintText="请选择签发日期"
        maxDate={today}
        controller={rows.passportIssueDate}
      />
      <ChoiceDateTile
        label="失效日期"
        hintText="请选择失效日期"
        minDate={today}
        controller={rows.passportExpirationDate}
      />
    </>
  )
}
