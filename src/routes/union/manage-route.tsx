import { useState } from 'react'
import { unionApi } from '#/api/union-api'
import { useLoad } from '#/common/loading/use-load'
import type { Union } from '#/models/api/union/union-content'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { ApplicationsTab, MembersTab } from './member-tabs'
import { UnionForm } from './union-form'

/** Where the agency that owns an alliance runs it. */
export function ManageRoute({ union }: { union: Union }) {
  const { id, name = '联盟圈' } = union
  const [index, setIndex] = useState(0)
  return (
    <Screen header={<AppBar centerTitle title={`${name}管理`} />}>
      <TabBar titles={['圈子资料', '圈子成员', '等待审核']} index={index} onSelect={setIndex} />
      <TabPages isForgetful index={index}>
        <ProfileTab id={id} />
        <MembersTab id={id} />
        <ApplicationsTab id={id} />
      </TabPages>
    </Screen>
  )
}

function ProfileTab({ id }: { id: string }) {
  const details = useLoad({ load: unionApi.unionDetails, query: { id } })
  if (!details.data) return <ReloadableView loaded={details} />
  return <UnionForm union={{ ...details.data, id }} />
}
