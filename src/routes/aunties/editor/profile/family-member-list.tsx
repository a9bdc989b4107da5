import { auntieApi } from '#/api/auntie-api'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { basicsUtils } from '#/common/reference/basics-utils'
import { revealedPhones } from '#/domains/people/revealed-phones'
import { type FamilyMember, familyMemberText, toFamilyMember } from '#/models/aunties/family-member'
import { EntryList } from '#/routes/aunties/editor/entries/entry-list'
import { EntryScreen } from '#/routes/aunties/editor/entries/entry-screen'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'
import type { EntryPageProps } from '#/widgets/lists/use-entries'

export function FamilyMemberList({ unicode, first }: { unicode: string; first: FamilyMember[] }) {
  return (
    <EntryList
      label="家庭成员"
      first={first}
      load={() => loadFamily(unicode)}
      text={familyMemberText}
      page={props => <FamilyMemberEditor unicode={unicode} {...props} />}
    />
  )
}

export async function loadFamily(unicode: string) {
  const { list = [] } = await auntieApi.familyMembers({ unicode })
  const relationships = await basicsUtils.relationships()
  return list.map(item => toFamilyMember(item, relationships))
}

function FamilyMemberEditor({
  unicode,
  entry: member,
  loadEntry,
  onSaved,
  onDeleted,
}: EntryPageProps<FamilyMember> & { unicode: string }) {
  const form = useForm<FamilyMember & { mobile: string }>(member, loadEntry)

  return (
    <EntryScreen
      form={form}
      name="家庭成员"
      checks={{
        relationship: '请选择成员关系',
        name: name => isWhiteSpaceOrNull(name) && '请输入成员姓名',
      }}
      save={async ({ name, relationship, mobile, company, title }) => {
        const id = await auntieApi.familyMember.save({
          unicode,
          id: member?.id,
          name,
          relationshipCode: relationship.code,
          mobile: mobile || undefined,
          company,
          title,
        })
        if (mobile) revealedPhones.keep(`family ${id}`, mobile)
        return { id, name, relationship, company, title }
      }}
      onSaved={onSaved}
      remove={member && (() => auntieApi.familyMember.delete(unicode, member.id).then(onDeleted))}
    >
      <ChoiceSingleLabelTile
        label="关系"
        choices={basicsUtils.relationships}
        controller={form.rows.relationship}
      />
      <StringInputTile label="姓名" hintText="请输入姓名" controller={form.rows.name} />
      <StringInputTile
        label="联系电话"
        isNumber
        hintText={member ? '留空则代表不修改' : '请输入联系电话'}
        controller={form.rows.mobile}
      />
      <StringInputTile label="工作单位" hintText="请输入工作单位" controller={form.rows.company} />
      <StringInputTile label="职务" hintText="请输入职务" controller={form.rows.title} />
    </EntryScreen>
  )
}
