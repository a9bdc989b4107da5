import type { ReactNode } from 'react'
import { unionApi } from '#/api/union-api'
import { usePagedList } from '#/common/loading/use-paged-list'
import { type Member, memberStatuses } from '#/models/api/union/member-content'
import { PagedListView } from '#/widgets/lists/paged-list-view'

interface MemberListProps {
  /** Of the alliance. */
  id: string
  children: (member: Member) => ReactNode
}

export function MemberList({ id, children }: MemberListProps) {
  const members = usePagedList({
    load: ({ page, limit }) =>
      unionApi.queryMembers({ id, status: memberStatuses.member, page, limit }),
    keyOf: ({ memberId }) => memberId,
    on: ['unions'],
  })
  return (
    <PagedListView list={members} gap={8}>
      {children}
    </PagedListView>
  )
}
