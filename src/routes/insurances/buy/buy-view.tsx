import { useState } from 'react'
import { companyApi } from '#/api/company-api'
import { insuranceApi } from '#/api/insurance-api'
import { ValueController } from '#/base/state/value-controller'
import { useLoad } from '#/common/loading/use-load'
import { webAddress } from '#/common/navigation/web-address'
import { workingStore } from '#/common/session/profile-change-notifier'
import { InvoiceTitleTile, invoiceTitles } from '#/domains/company/invoice-title-tile'
import { OrderButton } from '#/domains/purchases/order-button'
import { PickedAuntiesTile } from '#/domains/purchases/picked-aunties-tile'
import type { TitleItem } from '#/models/api/company/store-content'
import type { Auntie } from '#/models/aunties/auntie'
import { payOnPage } from '#/routes/insurances/pay-on-page'
import { AgreementLine, DocumentLink } from '#/widgets/form/agreement-line'
import { FormGroup } from '#/widgets/form/form-group'
import { CardStack } from '#/widgets/frame/card'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { confirmPurchase } from './confirm-purchase'
import { coverDays, firstCover, reselectCover, unitPrice } from './cover'
import { CoverTiles } from './cover-tiles'
import { loadDescription, ProductDescription } from './product-description'

/** What the user has chosen stays, as far as it is still on offer. */
async function loadCatalogue(buyer: ValueController<TitleItem>) {
  const products = await insuranceApi.products()
  const companies = await insuranceApi.companies()
  const id = workingStore()?.id
  if (id === undefined) throw new Error('There is no store to buy for')
  const { titles, title } = invoiceTitles(await companyApi.storeInfo({ id }))
  buyer.value = titles.find(({ id }) => id === buyer.value?.id) ?? title
  return {
    insurers: companies.list.map(company => ({
      ...company,
      products: products.list.filter(({ type }) => type === company.code),
    })),
    titles,
  }
}

/** Puts a policy together and leads to its payment. */
export function BuyView({ helpAddress }: { helpAddress: string }) {
  const [buyer] = useState(() => new ValueController<TitleItem>(undefined, { isRequired: true }))
  const catalogue = useLoad({ load: () => loadCatalogue(buyer) })
  const [cover, setCover] = useState(firstCover)
  const [aunties, setAunties] = useState<readonly Auntie[]>([])
  const [isAgreed, setAgreed] = useState(false)

  const [chosenFrom, setChosenFrom] = useState(catalogue.data)
  if (catalogue.data && catalogue.data !== chosenFrom) {
    setChosenFrom(catalogue.data)
    setCover(reselectCover(cover, catalogue.data.insurers))
  }

  const { product, period, quantity = 0 } = cover
  const description = useLoad({ load: loadDescription, query: product?.code })
  const total = quantity * aunties.length * unitPrice(cover)

  async function buy() {
    if (!product || !period) return
    const { name, code } = product
    const order = {
      productCode: code,
      period,
      quantity,
      auntieCodes: aunties.map(({ unicode }) => unicode),
      titleId: buyer.value?.id,
    }
    if (!(await confirmPurchase({ name, ...coverDays(period, quantity), aunties, total }))) return
    await payOnPage({
      loadingText: `正在创建${name}保险订单...`,
      policy: () => insuranceApi.create(order),
    })
  }

  return (
    <>
      <ReloadableView loaded={catalogue} onPulled={description.reload}>
        {({ insurers, titles }) => (
          <CardStack>
            <FormGroup>
              <CoverTiles insurers={insurers} cover={cover} onChanged={setCover} />
              <PickedAuntiesTile label="选择阿姨" aunties={aunties} onChanged={setAunties} />
              {titles.length > 0 && (
                <InvoiceTitleTile
                  label="购买公司"
                  hintText="请选择购买公司"
                  titles={titles}
                  dimsCompanyTitle
                  controller={buyer}
                />
              )}
            </FormGroup>
            <ProductDescription loaded={description} />
          </CardStack>
        )}
      </ReloadableView>
      {catalogue.data && (
        <>
          <AgreementLine isAgreed={isAgreed} onChanged={setAgreed}>
            我已阅读并同意
            <DocumentLink title="投保须知" address={helpAddress} />、
            <DocumentLink title="保险条款" address={product && termsAddress(product.code)} />
          </AgreementLine>
          <OrderButton
            label="支付"
            total={total}
            disabled={!isAgreed || total <= 0}
            onPressed={buy}
          />
        </>
      )}
    </>
  )
}

const termsAddress = (code: string) =>
  webAddress(`/index/insurance/productdesc?insurancecode=${encodeURIComponent(code)}`)
