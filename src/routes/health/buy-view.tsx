import { useState } from 'react'
import { healthApi } from '#/api/health-api'
import { withFraction } from '#/base/numbers'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import { NoticeTile, OfferPicture, OfferTile } from '#/domains/purchases/offer-tiles'
import { PickedAuntiesTile } from '#/domains/purchases/picked-aunties-tile'
import { useOffer } from '#/domains/purchases/use-offer'
import type { Auntie } from '#/models/aunties/auntie'
import { FormGroup } from '#/widgets/form/form-group'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { CardStack } from '#/widgets/frame/card'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { BuyAppointmentView } from './buy-appointment-view'
import { HtmlCard } from './html-card'

/** The first step: which package, and for whom. */
export function BuyView() {
  const catalogue = useLoad({ load: healthApi.products })
  const [aunties, setAunties] = useState<readonly Auntie[]>([])
  const products = catalogue.data?.list ?? []
  const [product, setProduct] = useOffer(products, ({ code }) => code)

  return (
    <>
      <ReloadableView loaded={catalogue}>
        {({ companyDesc }) => (
          <CardStack>
            <FormGroup>
              <OfferTile
                required
                label="体检项目"
                offers={products}
                emptyText="没有可用的产品"
                emptyTone="danger"
                value={product}
                columns={1}
                aside={<OfferPicture address={product?.imageUrl} className="h-37.5 w-25" />}
                onChanged={setProduct}
              />
              <NoticeTile label="项目单价" tone={product ? 'price' : 'hint'}>
                {product ? `${withFraction(product.price)}元/人` : '--'}
              </NoticeTile>
              <PickedAuntiesTile label="选择阿姨" aunties={aunties} onChanged={setAunties} />
            </FormGroup>
            <HtmlCard html={companyDesc} />
            <HtmlCard html={product?.introduce} />
          </CardStack>
        )}
      </ReloadableView>
      {catalogue.data && (
        <BottomButton
          disabled={!product || product.price * aunties.length <= 0}
          onPressed={() =>
            product && pushPage(<BuyAppointmentView product={product} aunties={aunties} />)
          }
        >
          下一步
        </BottomButton>
      )}
    </>
  )
}
