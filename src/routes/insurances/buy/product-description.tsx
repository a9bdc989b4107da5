import { insuranceApi } from '#/api/insurance-api'
import type { Loaded } from '#/common/loading/use-load'
import { Card } from '#/widgets/frame/card'
import { FailureView, LoadingView } from '#/widgets/frame/load-view'
import { HtmlView } from '#/widgets/web/html-view'

/** What a product covers and what its buyer must know, as HTML: the insurer's texts may hold some. */
export async function loadDescription(code: string | undefined) {
  if (!code) return ''
  const { protectItems, tips } = await insuranceApi.productDetails({ code })
  const rows = protectItems.map(
    ({ name, defaultValue, description }) =>
      `<tr><td>${name}</td><td>${defaultValue}</td></tr><tr><td colspan="2">${description}</td></tr>`,
  )
  const lines = tips.map((tip, index) => `<br />${index + 1}. ${tip}`)
  return [
    rows.length &&
      `<strong>保障内容</strong><table width="100%" border="1"><tbody>${rows.join('')}</tbody></table>`,
    lines.length && `<strong>投保须知</strong>${lines.join('')}`,
  ]
    .filter(Boolean)
    .join('<br />')
}

export function ProductDescription({ loaded }: { loaded: Loaded<string> }) {
  return (
    <Card className="leading-relaxed [&_table]:mt-2">
      {loaded.state === 'loading' && <LoadingView />}
      {loaded.state === 'failed' && (
        <FailureView text="保险详情加载失败，" retryText="点击请重试" onRetry={loaded.reload} />
      )}
      {loaded.data === '' && <p className="p-5 text-center text-hint">暂无数据</p>}
      {loaded.data && <HtmlView html={loaded.data} />}
    </Card>
  )
}
