import { useState } from 'react'
import { useLoad } from '#/common/loading/use-load'
import { push } from '#/common/navigation/navigator'
import type { RouteProps } from '#/common/navigation/route-types'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { ReturningHeader } from '#/widgets/lists/returning-header'
import { ContractActions } from './contract-actions'
import { ContractHeader } from './contract-header'
import { Econtracts } from './econtracts'
import { Fees } from './fees'
import { loadContract } from './load-contract'
import { Terms } from './terms'

const tabs = ['合同/签署', '换人/费用']

/** One contract: what was agreed on, and who has served and paid what since. */
export function ContractDetailsRoute({ args: { unicode } }: RouteProps<'/contracts/details'>) {
  const loaded = useLoad({ load: loadContract, query: unicode, on: ['contracts', 'finances'] })
  const [index, setIndex] = useState(0)
  const edit = () => push('/contracts/edit', { unicode })

  const footer =
    loaded.data &&
    (index === 0 ? (
      <BottomButton onPressed={edit}>修改合同</BottomButton>
    ) : (
      <ContractActions
        contract={loaded.data}
        onChanged={changed => loaded.change(contract => ({ ...contract, ...changed }))}
      />
    ))

  return (
    <Screen header={<AppBar centerTitle title="合同详情" />} footer={footer}>
      <ReloadableView loaded={loaded}>
        {contract => (
          <>
            <ReturningHeader
              page={index}
              pinned={<TabBar titles={tabs} index={index} onSelect={setIndex} />}
            >
              <ContractHeader contract={contract} />
            </ReturningHeader>
            {/* Long enough for the tabs to stay at the top, under the finger, when they are changed. */}
            <div className="min-h-[calc(100%-45px)] shrink-0">
              <CardStack>
                {index === 0 ? (
                  <>
                    <Econtracts contract={contract} />
                    <Terms contract={contract} onEdit={edit} />
                  </>
                ) : (
                  <Fees contract={contract} />
                )}
              </CardStack>
            </div>
          </>
        )}
      </ReloadableView>
    </Screen>
  )
}
