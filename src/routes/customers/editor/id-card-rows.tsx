import { formatCnYMD } from '#/base/dates/dates'
import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { formatDistricts } from '#/models/places/district'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { MediaSinglePickUploader } from '#/widgets/media/picking/media-single-pick-uploader'
import CaretRight from '~icons/ph/caret-right'
import type { CustomerRows } from './customer-values'
import { pickBirthday, pickBirthplace, recognize, typeName, typeNumber } from './id-card-actions'

/** The photo of the customer's identity card, and what stands on it. */
export function IdCardRows({ rows }: { rows: CustomerRows }) {
  return (
    <fieldset aria-label="身份证" className="min-w-0 p-3">
      <div className="relative flex justify-center">
        <span className="absolute top-0 left-0 text-base">身份证</span>
        <MediaSinglePickUploader
          className="h-25 w-37.5"
          controller={rows.idcardImage}
          quality={50}
          retouch
          onUploadSuccess={remotePath => recognize(rows, remotePath)}
        />
      </div>
      <div className="mt-3 grid grid-cols-[4fr_3fr] gap-2">
        <Box hint="姓名" row={rows.idcardName} format={String} onPressed={() => typeName(rows)} />
        <Box
          hint="籍贯"
          row={rows.birthplace}
          format={formatDistricts}
          onPressed={() => pickBirthplace(rows)}
        />
        <Box hint="身份证" row={rows.idcardNo} format={String} onPressed={() => typeNumber(rows)} />
        <Box
          hint="生日"
          row={rows.birthday}
          format={formatCnYMD}
          onPressed={() => pickBirthday(rows)}
        />
      </div>
    </fieldset>
  )
}

interface BoxProps<T> {
  hint: string
  row: ValueController<T>
  format: (value: T) => string
  onPressed: () => void
}

function Box<T>({ hint, row, format, onPressed }: BoxProps<T>) {
  const [, value] = useController(row)
  const text = value === undefined ? '' : format(value)
  return (
    <button
      type="button"
      aria-label={`${hint} ${text}`.trim()}
      className="flex min-h-11 min-w-0 items-center justify-between rounded-md border border-line px-2 text-left active:bg-hint/10"
      onClick={onPressed}
    >
      {text ? (
        <AutoSizeText>{text}</AutoSizeText>
      ) : (
        <>
          <span className="text-hint">{hint}</span>
          <CaretRight className="size-3.5 text-hint" />
        </>
      )}
    </button>
  )
}
