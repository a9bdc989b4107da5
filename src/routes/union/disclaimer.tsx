import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { webAddress } from '#/common/navigation/web-address'
import { AgreementLine, DocumentLink } from '#/widgets/form/agreement-line'

const title = '联盟圈免责声明'

export const disclaimerAgreed = (isAgreed?: boolean) => !isAgreed && `请阅读并同意《${title}》`

/** What an agency agrees to before it founds or joins an alliance. */
export function Disclaimer({ controller }: { controller: ValueController<boolean> }) {
  const [agreement, isAgreed = false] = useController(controller)
  return (
    <AgreementLine
      isAgreed={isAgreed}
      onChanged={isAgreed => {
        agreement.value = isAgreed
      }}
    >
      我已阅读并同意
      <DocumentLink title={title} address={webAddress('/html/circleservice.html')} />。
    </AgreementLine>
  )
}
