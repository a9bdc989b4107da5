import { Card } from '#/widgets/frame/card'
import { HtmlView } from '#/widgets/web/html-view'

/** A description from the service; nothing where there is none. */
export function HtmlCard({ html }: { html: string | undefined }) {
  if (!html) return null
  return (
    <Card>
      <HtmlView html={html} />
    </Card>
  )
}
