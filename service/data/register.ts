import { masked } from '../base/mobile'

// What the register of aunties and that of customers have in common.

/** What the keys of a request ask of a row; a key that is left out asks nothing. */
export type Filters<Row> = Record<string, (row: Row, value: never) => boolean>

export type Query<Asked extends Filters<never>> = {
  [Key in keyof Asked]?: Parameters<Asked[Key]>[1]
} & { sorttype?: string }

type Row = { createtime: number; updatetime: number; urgentstatus: number }

/** Pinned ones first, then the newest. */
export function query<Found extends Row, Asked extends Filters<Found>>(
  rows: Found[],
  filters: Asked,
  { sorttype, ...asked }: Query<Asked>,
) {
  const tests = Object.entries(asked).map(([key, value]) => {
    const test = filters[key]
    if (!test) throw new Error(`Nothing is known of the filter "${key}"`)
    return (row: Found) => test(row, value as never)
  })
  const found = rows.filter(row => tests.every(test => test(row)))
  // Requests carry no position: "geo" keeps the order of the register.
  const time = sorttype === 'createtime' ? 'createtime' : 'updatetime'
  if (sorttype !== 'geo') found.sort((a, b) => b[time] - a[time])
  const isPinned = (row: Row) => Number(row.urgentstatus === 10)
  return found.sort((a, b) => isPinned(b) - isPinned(a))
}

/** 1 asks for everybody who is urgent in some way. */
export const isUrgent = ({ urgentstatus }: { urgentstatus: number }, code: number) =>
  code === 1 ? urgentstatus > 0 : urgentstatus === code

export const urgencies = new Map([
  [0, '普通'],
  [5, '紧急'],
  [10, '置顶'],
  [999, '投诉'],
])

type Person = Row & { mobile: string; urgentmobile: string; creator: { truename: string } }

/** What the lists of aunties and of customers both tell. */
export const listedPerson = (person: Person) => ({
  urgentstatus: person.urgentstatus,
  urgentstatusname: urgencies.get(person.urgentstatus),
  mobileshow: masked(person.mobile),
  mobilebakshow: masked(person.urgentmobile),
  truename: person.creator.truename,
  updatetime: person.updatetime,
  createtime: person.createtime,
})
