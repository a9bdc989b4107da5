import DOMPurify from 'dompurify'
import { pushPage } from '#/common/navigation/navigator'
import { WebScreen } from './web-screen'

/**
 * A text with HTML that somebody else wrote: whatever could run, ask for input or restyle the app
 * is left out. Links open in the app.
 */
export function HtmlView({ html }: { html: string }) {
  const clean = DOMPurify.sanitize(html, {
    USE_PROFILES: { html: true },
    FORBID_TAGS: ['style', 'form', 'input', 'textarea', 'select', 'button'],
    ALLOWED_URI_REGEXP: /^https?:/i,
  })
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the links inside are what is tapped
    // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard clicks links as well
    <div
      className="contain-layout [overflow-wrap:anywhere] [&_:is(ol,ul)]:pl-6 [&_:is(p,ol,ul)]:my-2 [&_:is(h1,h2,h3,h4)]:font-bold [&_a[href]]:text-link [&_img]:inline [&_ol]:list-decimal [&_ul]:list-disc"
      // biome-ignore lint/security/noDangerouslySetInnerHtml: it has been cleaned
      dangerouslySetInnerHTML={{ __html: clean }}
      onClick={event => {
        const link = (event.target as Element).closest('a')
        if (!link) return
        event.preventDefault()
        if (link.href) void pushPage(<WebScreen title={link.text} address={link.href} />)
      }}
    />
  )
}
