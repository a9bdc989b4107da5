import type { ReactNode } from 'react'
import { auntieApi } from '#/api/auntie-api'
import { evaluateApi } from '#/api/evaluate-api'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import type { RouteProps } from '#/common/navigation/route-types'
import { inviteEvaluation } from '#/domains/evaluations/invite-evaluation'
import { type Evaluation, evaluationTypes } from '#/models/api/evaluate/evaluation-content'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { Card, CardHint, CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { EvaluateRoute } from './evaluate-route'
import { EvaluationItem } from './evaluation-item'

async function loadEvaluations(unicode: string) {
  const newest = async (type: number) =>
    (await evaluateApi.evaluations({ page: 1, limit: 10, unicode, type })).list
  return {
    remark: (await auntieApi.getRemark({ unicode })).remark,
    staff: await newest(evaluationTypes.staff),
    customer: await newest(evaluationTypes.customer),
  }
}

const groups = [
  {
    key: 'staff',
    title: '老师备注',
    hint: '可添加老师评价，阿姨跟进记录，\n阿姨情况描述等备注信息',
  },
  { key: 'customer', title: '客户评价', hint: '还没有评价，快去邀请客户评价吧' },
] as const

/** What the agency has noted about one auntie, and what her customers say. */
export function AuntieEvaluationsRoute({ args }: RouteProps<'/evaluations/auntie'>) {
  const { unicode } = args
  const loaded = useLoad({ load: loadEvaluations, query: unicode, on: ['comments'] })

  function replace(key: 'staff' | 'customer', code: string, changed: Evaluation | undefined) {
    loaded.change(page => ({
      ...page,
      [key]: page[key].flatMap(row => (row.code === code ? (changed ?? []) : row)),
    }))
  }

  const evaluate = () => pushPage(<EvaluateRoute unicode={unicode} />)
  const buttons = (
    <BottomButton
      isEven
      beside={
        <PrimaryButton size="large" buttonType="outline" onPressed={evaluate}>
          添加老师备注
        </PrimaryButton>
      }
      onPressed={() => inviteEvaluation(args)}
    >
      邀请客户评价
    </BottomButton>
  )

  return (
    <Screen header={<AppBar centerTitle title="评价/备注" />} footer={loaded.data && buttons}>
      <ReloadableView loaded={loaded}>
        {page => (
          <CardStack>
            {!isWhiteSpaceOrNull(page.remark) && (
              <Section title="内部备注">
                <Card className="whitespace-pre-line">{page.remark}</Card>
              </Section>
            )}
            {groups.map(({ key, title, hint }) => (
              <Section key={key} title={title}>
                {page[key].map(evaluation => (
                  <EvaluationItem
                    key={evaluation.code}
                    evaluation={evaluation}
                    onChanged={changed => replace(key, evaluation.code, changed)}
                  />
                ))}
                {page[key].length === 0 && (
                  <Card isFlush>
                    <CardHint>{hint}</CardHint>
                  </Card>
                )}
              </Section>
            ))}
          </CardStack>
        )}
      </ReloadableView>
    </Screen>
  )
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section aria-label={title} className="flex flex-col gap-2">
      <h2 className="mt-2 border-accent border-l-3 pl-2 font-medium text-base leading-4">
        {title}
      </h2>
      {children}
    </section>
  )
}
