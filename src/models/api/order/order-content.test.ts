import { expect, test } from 'vitest'
import { crewOf, workerEntriesOf } from '#/models/orders/crew'
import { SaleOrderPeriodDetailsResponseContent } from './period-content'
import { QuerySaleOrderResponseContent } from './sale-order-content'
import { AssignWorkOrderRequestContent } from './save-work-order-content'
import { WorkOrderDetailsResponseContent } from './work-order-content'

test('a commission that came in cents goes back in yuan, and none stays none', () => {
  const workerlist = [
    { workerunicode: 'U1', workercommission: 5050, leader: 2 },
    { workerunicode: 'U2' },
  ]
  const rules = SaleOrderPeriodDetailsResponseContent.read({ list: [{ cycleid: 1, workerlist }] })
  const crew = crewOf(rules?.list[0]?.workers ?? [], [{ unicode: 'U2' }, { unicode: 'U1' }])
  const sent = AssignWorkOrderRequestContent.write({
    serviceNo: 'F1',
    workers: workerEntriesOf(crew),
  })
  expect(sent).toEqual({
    serviceno: 'F1',
    workerlist: [
      { workerunicode: 'U1', workercommission: 50.5, leader: 1 },
      { workerunicode: 'U2', leader: 0 },
    ],
  })
})

test.each([
  ['106.55, 29.56,0', { longitude: 106.55, latitude: 29.56 }],
  ['106.55', undefined],
  ['a,b', undefined],
  [106.55, undefined],
])('a worker who began at %j', (geopointstart, point) => {
  const details = WorkOrderDetailsResponseContent.read({ workerlist: [{ geopointstart }] })
  expect(details?.workers[0]?.startPoint).toEqual(point)
})

test.each([
  [90, 1.5],
  [0, undefined],
])('a visit of %i minutes', (serviceendtime, hours) => {
  expect(WorkOrderDetailsResponseContent.read({ serviceendtime })?.hours).toBe(hours)
})

test('orders of an unknown status are counted as unpaid', () => {
  const answer = QuerySaleOrderResponseContent.read({ statustotal: [{ key: '10' }, { key: 7 }] })
  expect(answer?.statusCounts?.map(({ status }) => status.name)).toEqual(['已完成', '待支付'])
})
