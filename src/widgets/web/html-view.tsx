import DOMPurify from 'dompurify'
import { httpAddress } from '#/base/http-address'
import { pushPage } from '#/common/navigation/navigator'
import { WebScreen } from './web-screen'

const purifier = DOMPurify()
// Not with `ALLOWED_URI_REGEXP`: that is held against `colspan`, `width` and `color` as well.
purifier.addHook('uponSanitizeAttribute', (_, attribute) => {
  if (attribute.attrName === 'href' && !httpAddress(attribute.attrValue)) attribute.keepAttr = false
})

/**
 * A text with HTML that somebody else wrote: whatever could run, ask for input or restyle the app
 * is left out. Links open in the app.
 */
export function HtmlView({ html }: { html: string }) {
  const clean = purifier.sanitize(html, {
    USE_PROFILES: { html: true },
    FORBID_TAGS: ['style', 'form', 'input', 'textarea', 'select', 'button', 'map', 'area'],
  })
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the links inside are what is tapped
    // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard clicks links as well
    <div
      className="overflow-x-auto contain-layout [&_:is(td,th)]:border [&_:is(td,th)]:border-line [&_:is(td,th)]:p-1.5 [&_:is(ol,ul)]:pl-6 [&_:is(p,ol,ul)]:my-2 [&_:is(h1,h2,h3,h4)]:font-bold [&_a[href]]:text-link [&_img]:inline [&_ol]:list-decimal [&_ul]:list-disc"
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
