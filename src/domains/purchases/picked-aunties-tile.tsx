import { showAuntiesPicker } from '#/domains/aunties/aunties-picker'
import type { Auntie } from '#/models/aunties/auntie'
import { IconButton } from '#/widgets/controls/icon-button'
import { Tile } from '#/widgets/form/tile'
import Plus from '~icons/ph/plus'
import Trash from '~icons/ph/trash'
import { HolderLine } from './card-holder'

interface PickedAuntiesTileProps {
  label: string
  aunties: readonly Auntie[]
  onChanged: (aunties: readonly Auntie[]) => void
}

/** A row with the aunties for whom something is bought. */
export function PickedAuntiesTile({ label, aunties, onChanged }: PickedAuntiesTileProps) {
  async function pick() {
    const picked = await showAuntiesPicker({ picked: aunties })
    if (picked) onChanged(picked)
  }

  return (
    <Tile required label={label} suffixHold={false}>
      <ul className="pl-2">
        {aunties.map(auntie => (
          <li key={auntie.unicode} className="flex items-center border-line border-b pr-1.5">
            <HolderLine {...auntie} isLarge />
            <IconButton
              label={`删除${auntie.name ?? ''}`}
              onPressed={() => onChanged(aunties.filter(other => other !== auntie))}
            >
              <Trash className="size-5 text-hint" />
            </IconButton>
          </li>
        ))}
      </ul>
      <button
        type="button"
        aria-label={label}
        className="flex w-full justify-end p-2 active:opacity-60"
        onClick={pick}
      >
        <span className="flex size-10 items-center justify-center rounded-md border border-accent text-accent">
          <Plus className="size-6" />
        </span>
      </button>
    </Tile>
  )
}
