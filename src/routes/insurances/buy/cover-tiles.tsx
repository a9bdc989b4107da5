import { useLayoutEffect, useState } from 'react'
import { toStringAsGood } from '#/base/numbers'
import { ValueController } from '#/base/state/value-controller'
import { NoticeTile, OfferTile } from '#/domains/purchases/offer-tiles'
import { InsurancePeriod } from '#/models/values/insurance-period'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { CheckedLabel } from '#/widgets/controls/checked-label'
import { IntInputTile } from '#/widgets/form/inputs/input-tile'
import { Tile } from '#/widgets/form/tile'
import {
  type Cover,
  type Insurer,
  normalizeCover,
  normalizeQuantity,
  periodsOf,
  unitPrice,
} from './cover'

interface CoverTilesProps {
  insurers: readonly Insurer[]
  cover: Cover
  onChanged: (cover: Cover) => void
}

/** The rows from the insurer to the quantity. */
export function CoverTiles({ insurers, cover, onChanged }: CoverTilesProps) {
  const change = (choice: Cover) => onChanged(normalizeCover({ ...cover, ...choice }))
  return (
    <>
      <OfferTile
        label="保险公司"
        offers={insurers}
        emptyText="请选择保险公司"
        value={cover.insurer}
        onChanged={insurer => change({ insurer })}
      />
      {cover.product ? (
        <>
          <ProductsTile cover={cover} change={change} />
          <PeriodsTile cover={cover} change={change} />
          <QuantityTile cover={cover} change={change} />
        </>
      ) : (
        ['保险产品', '保险期限', '购买数量'].map(label => (
          <NoticeTile key={label} required label={label} tone="danger">
            没有可用的产品
          </NoticeTile>
        ))
      )}
    </>
  )
}

interface RowProps {
  cover: Cover
  change: (choice: Cover) => void
}

function ProductsTile({ cover, change }: RowProps) {
  return (
    <Tile required label="保险产品" suffixHold={false}>
      <div className="divide-y divide-line px-2">
        {cover.insurer?.products.map(product => (
          <div key={product.code} className="py-2">
            <CheckedLabel
              isChecked={product === cover.product}
              onPressed={() => change({ product })}
            >
              <AutoSizeText wrapsLast>{product.name}</AutoSizeText>
            </CheckedLabel>
            {product.recommend && <p className="pt-1 text-hint text-xs">{product.recommend}</p>}
          </div>
        ))}
      </div>
    </Tile>
  )
}

function PeriodsTile({ cover, change }: RowProps) {
  const { name } = cover.period ?? InsurancePeriod.year
  return (
    <Tile required label="保险期限" suffixHold={false}>
      <div className="flex min-h-12.5 flex-wrap items-center gap-x-2 gap-y-1 p-2">
        {periodsOf(cover.product).map(period => (
          <div key={period.code} className="w-12.5">
            <CheckedLabel isChecked={period === cover.period} onPressed={() => change({ period })}>
              {period.name}
            </CheckedLabel>
          </div>
        ))}
        <span className="ml-auto text-success">
          {toStringAsGood(unitPrice(cover), 2)}元/{name}
        </span>
      </div>
    </Tile>
  )
}

function QuantityTile({ cover: { period, quantity }, change }: RowProps) {
  const [controller] = useState(() => new ValueController(quantity, { isRequired: true }))
  useLayoutEffect(() => show(controller, quantity), [controller, quantity])

  return (
    <IntInputTile
      label="购买数量"
      controller={controller}
      readOnly={!period || period === InsurancePeriod.year}
      suffixIcon={(period ?? InsurancePeriod.year).name}
      onValueChanged={typed => {
        // Also where the quantity stays what it was: "500" typed over "364".
        show(controller, normalizeQuantity(typed, period))
        change({ quantity: typed })
      }}
    />
  )
}

function show(controller: ValueController<number>, quantity: number | undefined) {
  controller.value = quantity
}
