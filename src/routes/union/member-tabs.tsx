import type { ReactNode } from 'react'
import { unionApi } from '#/api/union-api'
import { format } from '#/base/dates/dates'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { useLoad } from '#/common/loading/use-load'
import { type Member, memberStatuses } from '#/models/api/union/member-content'
import { DangerButton, SuccessButton } from '#/widgets/controls/buttons'
import { Card } from '#/widgets/frame/card'
import { CardList } from '#/widgets/lists/card-list'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { confirm } from '#/widgets/overlays/dialogs'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { MemberList } from './member-list'

/** The members of the company's own alliance, which it can remove. */
export function MembersTab({ id }: { id: string }) {
  return <MemberList id={id}>{member => <MemberCard id={id} member={member} />}</MemberList>
}

/** The first of those who wait: each decision lets the next one move up. */
export function ApplicationsTab({ id }: { id: string }) {
  const applications = useLoad({
    load: unionApi.queryMembers,
    query: { id, status: memberStatuses.waiting, page: 1, limit: 10 },
    on: ['unions'],
  })
  return (
    <ReloadableView loaded={applications}>
      {({ list }) => (
        <CardList rows={list} keyOf={({ memberId }) => memberId}>
          {member => <ApplicationCard id={id} member={member} />}
        </CardList>
      )}
    </ReloadableView>
  )
}

interface MemberProps {
  /** Of the alliance. */
  id: string
  member: Member
}

function MemberCard({ id, member }: MemberProps) {
  const { memberId, companyName = '', verifyTime, isOwner } = member

  async function remove() {
    if (!(await confirm(`确认是否将【${companyName}】踢出圈子?`))) return
    const call = unionApi.removeMember({ id, memberId })
    await runWithOverlay('正在踢出', call, { doneText: '踢出成功' })
  }

  return (
    <AgencyCard name={companyName} time={`加入时间：${format(verifyTime) ?? '--'}`}>
      {isOwner ? (
        <span className="shrink-0 rounded border border-accent bg-accent/10 px-1.25 text-accent text-xs">
          管理员
        </span>
      ) : (
        <DangerButton size="small" buttonType="outline" onPressed={remove}>
          踢出圈子<span className="sr-only">{companyName}</span>
        </DangerButton>
      )}
    </AgencyCard>
  )
}

/** The word of each button stands beside what it sends. */
interface Decision {
  verb: string
  status: number
}

const acceptance: Decision = { verb: '通过', status: memberStatuses.member }
const refusal: Decision = { verb: '拒绝', status: memberStatuses.refused }

function ApplicationCard({ id, member }: MemberProps) {
  const { memberId, companyName = '', joinTime, comment } = member

  async function decide({ verb, status }: Decision) {
    const call = unionApi.processApply({ id, memberId, status })
    await runWithOverlay(`正在${verb}申请`, call, { doneText: `${verb}成功` })
  }

  async function askAndAccept() {
    const question = `确认${acceptance.verb}【${companyName}】的加入申请?`
    if (await confirm(question)) await decide(acceptance)
  }

  return (
    <AgencyCard name={companyName} time={`申请时间：${format(joinTime) ?? '--'}`} message={comment}>
      <SuccessButton size="small" onPressed={askAndAccept}>
        {acceptance.verb}
        <span className="sr-only">{companyName}</span>
      </SuccessButton>
      <DangerButton size="small" buttonType="outline" onPressed={() => decide(refusal)}>
        {refusal.verb}
        <span className="sr-only">{companyName}</span>
      </DangerButton>
    </AgencyCard>
  )
}

interface AgencyCardProps {
  name: string
  time: string
  message?: string
  /** At the end of the first line. */
  children: ReactNode
}

function AgencyCard({ name, time, message, children }: AgencyCardProps) {
  return (
    <Card className="flex flex-col gap-1">
      <div className="flex min-h-8 items-center gap-2">
        <h2 className="min-w-0 flex-1 font-medium">{name}</h2>
        {children}
      </div>
      <p className="text-hint">{time}</p>
      {!isWhiteSpaceOrNull(message) && <p className="whitespace-pre-line">申请留言：{message}</p>}
    </Card>
  )
}
