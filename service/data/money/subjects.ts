/*
 * Expands a compact table into the list of booking subjects, one for each name between spaces.
 * Codes follow the position: 服务费 is 1001 and 退服务费, the seventh, 1007, so a name inserted earlier
 * shifts all codes after it.
 */
import { companyCollection } from '../../base/memory'

/** What money is taken (`inout` 1) or paid (2) for, by whom it concerns. */
const names = [
  { inout: 1, type: 0, names: '服务费 中介费 押金 会员费 订单收款 余额充值' },
  { inout: 2, type: 0, names: '退服务费 退押金 赔偿 订单退款 退余额' },
  { inout: 1, type: 1, names: '培训费 管理费 体检费 保险费' },
  { inout: 2, type: 1, names: '阿姨工资 介绍奖励 退培训费' },
  { inout: 1, type: -1, names: '其他收款' },
  { inout: 2, type: -1, names: '其他付款' },
  { inout: 1, type: 8, names: '钱包收款' },
  { inout: 2, type: 8, names: '钱包提现' },
]

export const subjects = companyCollection(() => [
  ...names
    .flatMap(({ names, ...kind }) => names.split(' ').map(typename => ({ typename, ...kind })))
    .map((subject, index) => ({ typecode: String(1001 + index), ...subject, sysdata: 1 })),
  { typecode: '1000', typename: '杂项', inout: 0, type: 9, sysdata: 1 },
])
