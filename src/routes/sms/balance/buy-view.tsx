import { smsApi } from '#/api/sms-api'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { Card, CardStack } from '#/widgets/frame/card'
import { PullToRefresh } from '#/widgets/lists/pull-to-refresh'
import { usePull } from '#/widgets/lists/use-pull'
import { BuySuiteView } from './buy-suite-view'

function toneOf(count: number) {
  if (count <= 0) return 'text-danger'
  return count < 50 ? 'text-warning' : ''
}

/** How many messages the agency has left. */
export function BuyView() {
  const { state, data, reload } = useLoad({ load: smsApi.balance, on: ['sms'] })
  const pull = usePull(reload)
  const onShowSuiteList = () => pushPage(close => <BuySuiteView close={close} />)

  return (
    <PullToRefresh {...pull}>
      <CardStack>
        <Card className="flex min-h-16 items-center gap-2">
          <p className="flex-1 text-base">
            短信包剩余：
            {state === 'loading' && <span className="text-hint">正在加载...</span>}
            {state === 'failed' && <span className="text-danger">加载失败!</span>}
            {data && (
              <>
                <b className={`mr-0.5 font-semibold text-xl ${toneOf(data.balance)}`}>
                  {data.balance}
                </b>
                条
              </>
            )}
          </p>
          {state !== 'loading' && (
            <PrimaryButton size="small" onPressed={data ? onShowSuiteList : pull.onRefresh}>
              {data ? '充值' : '重新加载'}
            </PrimaryButton>
          )}
        </Card>
      </CardStack>
    </PullToRefresh>
  )
}
