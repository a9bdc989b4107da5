import type { ComponentProps } from 'react'
import { DoubleInputTile } from '#/widgets/form/inputs/input-tile'

/** A row for yuan, shown with their cents. */
export function AmountTile(tile: ComponentProps<typeof DoubleInputTile>) {
  return <DoubleInputTile formatter={amount => amount.toFixed(2)} {...tile} />
}
