import { auntieApi } from '#/api/auntie-api'
import { LocationTile } from '#/domains/places/location-tile'
import { withCode } from '#/models/values/codes'
import { type SectionProps, useSection } from '#/routes/aunties/editor/use-section'
import { ChoiceMultiTile } from '#/widgets/form/choices/choice-multi-tile'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { ExtraDataButtons, ExtraDataRows, useExtraData } from '#/widgets/form/extra-data'
import { FormGroup } from '#/widgets/form/form-group'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { TextArea } from '#/widgets/form/inputs/text-area'
import { useForm } from '#/widgets/form/use-form'
import { FamilyMemberList } from './family-member-list'
import {
  loadProfileValues,
  type ProfileData,
  type ProfileValues,
  saveProfile,
} from './profile-values'
import { QuickIntroduceButton } from './quick-introduce'

/** Who she is beside her papers and her work. */
export function ProfileTab({ unicode, data, ref }: SectionProps<ProfileData>) {
  const { values: first, choices, family } = data
  const form = useForm<ProfileValues>(first, () =>
    auntieApi.details({ unicode }).then(loadProfileValues),
  )
  const { rows } = form
  const extras = useExtraData(
    ['血型', '签证', '家庭情况'],
    [!!first.bloodType && '血型', !!first.visa && '签证', !!first.familyInfo && '家庭情况'],
  )

  useSection(ref, form, {
    checks: { education: '请选择阿姨学历', maritalStatus: '请选择阿姨婚姻状况' },
    save: values => saveProfile(unicode, values),
  })

  return (
    <>
      <FormGroup>
        <ChoiceSingleLabelTile
          label="学历"
          choices={choices.educations}
          controller={rows.education}
        />
        <ChoiceSingleLabelTile
          label="婚姻"
          choices={choices.maritalStatuses}
          controller={rows.maritalStatus}
        />
        <LocationTile
          label="现居住地址"
          hintText="请选择或输入现居住地址"
          alwaysEditable
          controller={rows.location}
        />
        <ChoiceSingleTile
          label="身高(cm)"
          hintText="请选择身高"
          pickerType="cupertino"
          choices={choices.heights}
          nullValue={withCode(choices.heights, 155)}
          controller={rows.height}
        />
        <ChoiceSingleTile
          label="体重(kg)"
          hintText="请选择体重"
          pickerType="cupertino"
          choices={choices.weights}
          nullValue={withCode(choices.weights, 50)}
          controller={rows.weight}
        />
      </FormGroup>
      <FormGroup>
        <FamilyMemberList unicode={unicode} first={family} />
      </FormGroup>
      <FormGroup>
        <ChoiceMultiTile
          label="语言"
          hintText="语言"
          pickerType="normal"
          choices={choices.languages}
          valueFormatter={languages => languages.map(({ name }) => name).join(',')}
          controller={rows.languages}
        />
        <TextArea
          caption="一句话简介："
          hintText="一句话简介"
          controller={rows.introduce}
          action={<QuickIntroduceButton controller={rows.introduce} />}
        />
        <TextArea caption="内部备注：" hintText="您可以填写内部备注" controller={rows.remark} />
      </FormGroup>
      <ExtraDataButtons extras={extras}>
        <ExtraDataRows
          extras={extras}
          rows={{
            血型: (
              <ChoiceSingleLabelTile
                label="血型"
                choices={choices.bloodTypes}
                controller={rows.bloodType}
              />
            ),
            签证: <StringInputTile label="签证" hintText="请输入签证" controller={rows.visa} />,
            家庭情况: (
              <TextArea caption="家庭情况" hintText="家庭情况" controller={rows.familyInfo} />
            ),
          }}
        />
      </ExtraDataButtons>
    </>
  )
}
