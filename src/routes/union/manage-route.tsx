import { useState } from 'react'
import { unionApi } from '#/api/union-api'
import { useLoad } from '#/common/loading/use-load'
import type { Close } from '#/common/navigation/route-types'
import type { Union } from '#/models/api/union/union-content'
import { AppBar } from '#/widgets/frame/app-bar'
import { LoadView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { ApplicationsTab, MembersTab } from './member-tabs'
import { UnionForm } from './union-form'

/** Where the agency that owns an alliance runs it. */
export function ManageRoute({ union, close }: { union: Union; close: Close<true> }) {
  const { id, name = '联盟圈' } = union
  const [index, setIndex] = useState(0)
  return (
    <Screen header={<AppBar plain centerTitle title={`${name}管理`} />}>
      <TabBar titles={['圈子资料', '圈子成员', '等待审核']} index={index} onSelect={setIndex} />
      <TabPages isForgetful index={index}>
        <ProfileTab id={id} close={close} />
        <MembersTab id={id} />
        <ApplicationsTab id={id} />
      </TabPages>
    </Screen>
  )
}

function ProfileTab({ id, close }: { id: string; close: Close<true> }) {
  const details = useLoad({ load: unionApi.unionDetails, query: { id } })
  return (
    <LoadView loaded={details}>
      {union => <UnionForm union={{ ...union, id }} close={close} />}
    </LoadView>
  )
}
