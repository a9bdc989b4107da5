import { WebScreen } from './web-screen'

/** A page to pay on. Its address has to stay as it is. */
export function WebPayPageRoute({ pageUrl, pageTitle }: { pageUrl: string; pageTitle: string }) {
  return <WebScreen title={pageTitle} address={pageUrl} />
}
