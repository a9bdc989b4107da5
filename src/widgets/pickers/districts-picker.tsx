import { useRef, useState } from 'react'
import { wait } from '#/base/tasks/wait'
import { useLoad } from '#/common/loading/use-load'
import { districtUtils } from '#/common/reference/district-utils'
import { authorized } from '#/common/session/failures'
import type { District, DistrictsPickerValue } from '#/models/places/district'
import { choiceText, withChosen } from '#/models/values/choice'
import { LoadView } from '#/widgets/frame/load-view'
import { type PopupOptions, showBottomPopup } from '#/widgets/overlays/bottom-popup'
import { Wheel } from './wheel'

const noCity: District = { id: 0, parentId: 0, name: '请选择' }

interface DistrictsPickerOptions extends PopupOptions {
  value?: DistrictsPickerValue
}

/** Asks for a province and, if the user wants to say so, a city in it. */
export function showDistrictsPicker({ value = {}, ...popup }: DistrictsPickerOptions) {
  return showBottomPopup<DistrictsPickerValue>({
    ...popup,
    value,
    content: report => <DistrictsPicker value={value} onChanged={report} />,
  })
}

interface Places {
  value: DistrictsPickerValue
  /** Those of the province in `value`. */
  cities: readonly District[]
}

interface DistrictsPickerProps {
  value: DistrictsPickerValue
  onChanged: (value: DistrictsPickerValue | Promise<DistrictsPickerValue>) => void
}

function DistrictsPicker({ value, onChanged }: DistrictsPickerProps) {
  async function loadStart() {
    const provinces = withChosen(
      await districtUtils.getDistricts(),
      value.province ? [value.province] : [],
    )
    return { provinces, start: await loadCities(value.province ?? provinces[0], value.city) }
  }

  const loaded = useLoad({
    load() {
      const loading = loadStart()
      // What was chosen before is confirmed as it is.
      if (!value.province) onChanged(loading.then(({ start }) => start.value))
      return loading
    },
  })

  return (
    <LoadView loaded={loaded}>
      {places => <DistrictWheels {...places} onChanged={onChanged} />}
    </LoadView>
  )
}

interface DistrictWheelsProps extends Pick<DistrictsPickerProps, 'onChanged'> {
  provinces: readonly District[]
  start: Places
}

function DistrictWheels({ provinces, start, onChanged }: DistrictWheelsProps) {
  const [{ value, cities }, setPlaces] = useState(start)
  /** Where the first wheel stands. Its cities may still be on their way. */
  const [province, setProvince] = useState(value.province)
  const newest = useRef<Promise<Places>>(undefined)

  function turnProvince(province: District) {
    setProvince(province)
    const turned: Promise<Places> =
      province.id === value.province?.id
        ? Promise.resolve({ value, cities })
        : rest().then(() =>
            newest.current === turned ? loadCities(province) : (newest.current as Promise<Places>),
          )
    newest.current = turned
    onChanged(turned.then(({ value }) => value))
    authorized(turned).then(
      places => newest.current === turned && setPlaces(places),
      () => newest.current === turned && turnBack(),
    )
  }

  function turnBack() {
    setProvince(value.province)
    onChanged(value)
  }

  function turnCity(city: District) {
    const turned = { province, city }
    setPlaces({ value: turned, cities })
    onChanged(turned)
  }

  return (
    <div className="flex min-h-0 flex-1">
      <Wheel
        label="省"
        items={provinces}
        value={province}
        format={choiceText}
        onChanged={turnProvince}
      />
      <Wheel
        label="市"
        items={province?.id === value.province?.id ? cities : []}
        value={value.city}
        format={choiceText}
        onChanged={turnCity}
      />
    </div>
  )
}

/** A spin passes many provinces, whose cities nobody wants to see. */
const rest = () => wait(200)

async function loadCities(province?: District, city = noCity): Promise<Places> {
  const cities = province ? await districtUtils.getDistricts(province.id) : []
  return { value: { province, city }, cities: withChosen([noCity, ...cities], [city]) }
}
