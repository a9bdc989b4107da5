import { Fragment, type ReactNode, useState } from 'react'
import { AddText } from '#/widgets/controls/add-text'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { FormGroup } from './form-group'

export interface ExtraData<Label extends string> {
  /** In the order in which they were added. */
  readonly shown: readonly Label[]
  /** In the order of their buttons. */
  readonly hidden: readonly Label[]
  readonly show: (label: Label) => void
  readonly hide: (label: Label) => void
}

/**
 * The rows that a form shows only once they are asked for, each known by the text of its button:
 *
 *     const extras = useExtraData(['血型', '签证'], [!!auntie.visa && '签证'])
 *     <ExtraDataRows extras={extras} rows={{ 血型: <…Tile />, 签证: <…Tile /> }} />
 *     <ExtraDataButtons extras={extras} />
 */
export function useExtraData<const Label extends string>(
  labels: readonly Label[],
  shownAtStart: readonly (NoInfer<Label> | false)[] = [],
): ExtraData<Label> {
  const [shown, setShown] = useState(() => shownAtStart.filter(label => label !== false))
  return {
    shown,
    hidden: labels.filter(label => !shown.includes(label)),
    show: label => setShown(shown => (shown.includes(label) ? shown : [...shown, label])),
    hide: label => setShown(shown => shown.filter(other => other !== label)),
  }
}

interface ExtraDataRowsProps<Label extends string> {
  extras: ExtraData<Label>
  /** All of them, or those that belong in this place of the form. */
  rows: { readonly [L in NoInfer<Label>]?: ReactNode }
}

/** One group of the rows that were added; nothing as long as there are none. */
export function ExtraDataRows<Label extends string>({ extras, rows }: ExtraDataRowsProps<Label>) {
  const labels = extras.shown.filter(label => label in rows)
  if (!labels.length) return null
  return (
    <FormGroup>
      {labels.map(label => (
        <Fragment key={label}>{rows[label]}</Fragment>
      ))}
    </FormGroup>
  )
}

interface ExtraDataButtonsProps<Label extends string> {
  extras: ExtraData<Label>
  heading?: string
  /** Stands between the heading and the buttons: the rows, where they belong there. */
  children?: ReactNode
}

/** Offers the rows that are not shown yet. */
export function ExtraDataButtons<Label extends string>({
  extras,
  heading = '增加以下内容:',
  children,
}: ExtraDataButtonsProps<Label>) {
  return (
    <div className="flex flex-col gap-2 py-1">
      <h2 className="px-3 text-hint">{heading}</h2>
      {children}
      <div className="flex flex-wrap gap-x-2 gap-y-3 px-3 py-1 empty:hidden">
        {extras.hidden.map(label => (
          <PrimaryButton
            key={label}
            size="small"
            buttonType="outline"
            className="bg-card"
            onPressed={() => extras.show(label)}
          >
            <AddText>{label}</AddText>
          </PrimaryButton>
        ))}
      </div>
    </div>
  )
}
