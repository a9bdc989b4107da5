import { useState } from 'react'
import { unionApi } from '#/api/union-api'
import { useNotifier } from '#/base/state/use-notifier'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { rights } from '#/common/session/rights'
import type { MyUnion } from '#/models/api/union/union-content'
import { AddButton } from '#/widgets/controls/bar-buttons'
import { DangerButton, PrimaryButton } from '#/widgets/controls/buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { CardList } from '#/widgets/lists/card-list'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { confirm } from '#/widgets/overlays/dialogs'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import Handshake from '~icons/fluent-emoji-flat/handshake'
import { JoinUnionRoute } from './join-union-route'
import { ManageRoute } from './manage-route'
import { TimelinesRoute } from './timelines-route'
import { UnionCard } from './union-card'
import { CreateUnionRoute } from './union-form'

const createUnion = () => pushPage(<CreateUnionRoute />)

/** The alliances that the company is in, and those that it could join. */
export function UnionRoute() {
  const [index, setIndex] = useState(0)
  const mine = useLoad({ load: () => unionApi.queryMyUnions(), on: ['unions'] })
  const allowance = useNotifier(profileNotifier, ({ company }) => company?.unionLimit ?? -1)
  const owned = mine.data?.list.filter(union => union.isOwner).length ?? 0

  const add = owned < allowance && <AddButton label="创建联盟圈" onPressed={createUnion} />
  return (
    <Screen header={<AppBar centerTitle title="联盟圈" actions={add} />}>
      <TabBar titles={['我的圈子', '圈子广场']} index={index} onSelect={setIndex} />
      <TabPages index={index}>
        <ReloadableView loaded={mine}>
          {({ list }) => (
            <CardList
              rows={list}
              keyOf={({ id }) => id}
              placeholder={<NoUnions canCreate={allowance > 0} onJoin={() => setIndex(1)} />}
            >
              {union => <MyUnionCard union={union} />}
            </CardList>
          )}
        </ReloadableView>
        <OtherUnions />
      </TabPages>
    </Screen>
  )
}

function MyUnionCard({ union }: { union: MyUnion }) {
  const { id, name = '', isOwner, joinTime } = union
  const manage = () => pushPage(<ManageRoute union={union} />)

  async function exit() {
    if (!(await confirm(`确认退出【${name}】联盟圈?`))) return
    await runWithOverlay('正在退出', unionApi.exitUnion({ id }), { doneText: '退出成功' })
  }

  return (
    <UnionCard
      union={union}
      time={joinTime}
      onPressed={() => pushPage(<TimelinesRoute union={union} />)}
      action={
        isOwner
          ? { Button: PrimaryButton, text: '管理圈子', onPressed: manage }
          : { Button: DangerButton, text: '退出圈子', onPressed: exit }
      }
    />
  )
}

function NoUnions({ canCreate, onJoin }: { canCreate: boolean; onJoin: () => void }) {
  return (
    <div className="m-auto flex flex-col items-center gap-4 p-8 pb-40">
      <Handshake className="size-16" />
      <p className="text-hint">{canCreate ? '您还没有加入或创建圈子~' : '您还没有加入圈子~'}</p>
      {rights.manageUnions() && (
        <div className="flex gap-2">
          {canCreate && <PrimaryButton onPressed={createUnion}>现在就去创建</PrimaryButton>}
          <PrimaryButton onPressed={onJoin}>现在就去加入</PrimaryButton>
        </div>
      )}
    </div>
  )
}

async function loadOtherUnions() {
  const all = await unionApi.queryAllUnions()
  const mine = await unionApi.queryMyUnions()
  return all.list.filter(({ id }) => !mine.list.some(union => union.id === id))
}

function OtherUnions() {
  const others = useLoad({ load: loadOtherUnions, on: ['unions'] })
  return (
    <ReloadableView loaded={others}>
      {unions => (
        <CardList rows={unions} keyOf={({ id }) => id}>
          {union => (
            <UnionCard
              union={union}
              time={union.createTime}
              action={{
                Button: PrimaryButton,
                text: '加入圈子',
                onPressed: () => pushPage(<JoinUnionRoute union={union} />),
              }}
            />
          )}
        </CardList>
      )}
    </ReloadableView>
  )
}
