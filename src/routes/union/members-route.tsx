import { format } from '#/base/dates/dates'
import type { Union } from '#/models/api/union/union-content'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { MemberList } from './member-list'

/** Who is in an alliance, for all its members to see. */
export function MembersRoute({ union: { id, name = '联盟圈' } }: { union: Union }) {
  return (
    <Screen header={<AppBar centerTitle title={`${name}成员列表`} />}>
      <MemberList id={id}>
        {({ companyName, verifyTime }) => (
          <Card className="flex flex-wrap items-center justify-between gap-x-2 gap-y-1">
            {companyName}
            <span className="text-hint">{format(verifyTime) ?? '--'}</span>
          </Card>
        )}
      </MemberList>
    </Screen>
  )
}
