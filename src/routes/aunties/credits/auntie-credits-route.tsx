import { useState } from 'react'
import { useOnOpen } from '#/base/use-on-open'
import type { RouteProps } from '#/common/navigation/route-types'
import { authorized } from '#/common/session/failures'
import { showAuntiesPicker } from '#/domains/aunties/aunties-picker'
import type { Auntie } from '#/models/aunties/auntie'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ValueRow } from '#/widgets/frame/value-row'
import { type InquireResult, inquire } from './inquire'
import { IdentityCard, LaolaiCard } from './inquiry-cards'

/** Whether an auntie is who she says, and whether the courts list her as a defaulter. */
export function AuntieCreditsRoute({ args }: RouteProps<'/aunties/credits'>) {
  const [auntie, setAuntie] = useState(args?.auntie)
  const [isRunning, setRunning] = useState(false)
  const [result, setResult] = useState<InquireResult>()

  async function start({ unicode }: Auntie, isAutomatic: boolean) {
    setResult(undefined)
    setRunning(true)
    // Half an answer would pass for a clean record: after a failure nothing has been asked.
    setResult(await authorized(inquire(unicode, isAutomatic)).catch(() => undefined))
    setRunning(false)
  }

  async function pickAuntie() {
    const [picked] = (await showAuntiesPicker({ maxSelection: 1 })) ?? []
    if (!picked) return
    setAuntie(picked)
    await start(picked, true)
  }

  useOnOpen(() => {
    if (auntie) void start(auntie, true)
  })

  const button = !auntie
    ? { text: '请选择阿姨', onPressed: pickAuntie }
    : isRunning
      ? { text: '正在查询' }
      : { text: result ? '重新查询' : '开始查询', onPressed: () => start(auntie, false) }

  return (
    <Screen
      header={
        <>
          <AppBar centerTitle title="信用查询" />
          <div className="flex flex-col border-line border-b bg-card p-3 text-base">
            <ValueRow label="阿姨姓名：">
              <span className="text-danger">{auntie?.name || '--'}</span>
            </ValueRow>
            <ValueRow label="身份证号：">
              <span className="text-danger tabular-nums">{auntie?.cardId || '--'}</span>
            </ValueRow>
            <PrimaryButton className="mt-2" onPressed={button.onPressed}>
              {button.text}
            </PrimaryButton>
          </div>
        </>
      }
    >
      <CardStack>
        <IdentityCard isRunning={isRunning} result={result} />
        <LaolaiCard isRunning={isRunning} result={result} />
      </CardStack>
    </Screen>
  )
}
