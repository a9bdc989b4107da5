import { useLayoutEffect, useRef } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import type { RouteProps } from '#/common/navigation/route-types'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { BottomBar } from '#/domains/shell/bottom-bar'
import { MainBar } from '#/domains/shell/main-bar'
import { modulesOf } from '#/domains/shell/modules'
import { StoreSwitcher } from '#/domains/shell/store-switcher'
import { Screen } from '#/widgets/frame/screen'
import { ModuleCell } from './module-cell'

const groups = [
  ['/auntie', '阿姨管理'],
  ['/customer', '客户管理'],
  ['/popularize', '宣传推广'],
  ['/additional', '附加服务'],
  ['/store', '门店管理'],
] as const

/** Every feature that the signed-in user may use; `index` is the group to begin with. */
export function AllRoute({ args }: RouteProps<'/all'>) {
  const cards = useRef<(HTMLElement | null)[]>([])
  const hasUnions = useNotifier(profileNotifier, ({ hasUnions }) => hasUnions)
  // Read anew with each change of the profile, on which the rights depend.
  const shownGroups = useNotifier(profileNotifier, () =>
    groups.map(([code, title]) => ({
      title,
      modules: modulesOf(code).filter(module => module.hasRight()),
    })),
  )

  const jump = (index: number) => cards.current[index]?.scrollIntoView()

  useLayoutEffect(() => {
    if (args?.index) cards.current[args.index]?.scrollIntoView()
  }, [args])

  return (
    <Screen
      header={
        <MainBar centerTitle={false} title={<StoreSwitcher />} onAllFeatures={() => jump(4)} />
      }
      footer={<BottomBar tab="/home" />}
      className="gap-2 px-3 pb-3"
    >
      <div className="sticky top-0 z-10 -mb-2 h-30 shrink-0 bg-page py-2">
        <div className="grid h-full auto-cols-fr grid-flow-col rounded-card bg-card p-2 text-sm">
          {modulesOf('/_topbar')
            .slice(0, hasUnions ? 4 : 3)
            .map(module => (
              <ModuleCell key={module.title} module={module} isTinted />
            ))}
        </div>
      </div>
      {shownGroups.map(({ title, modules }, index) => (
        <section
          key={title}
          ref={card => {
            cards.current[index] = card
          }}
          className="shrink-0 scroll-mt-30 rounded-card bg-card p-2"
        >
          <h2 className="mx-1 border-line border-b py-2 font-bold text-lg">{title}</h2>
          <div className="grid grid-cols-4 pt-2 text-sm">
            {modules.map(module => (
              <ModuleCell key={module.title} module={module} className="py-3" />
            ))}
          </div>
        </section>
      ))}
    </Screen>
  )
}
