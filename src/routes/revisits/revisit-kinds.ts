import { revisitApi } from '#/api/revisit-api'
import { type Revisit, revisitTypes, type Unrevisit } from '#/models/api/revisit/revisit-content'

type Named = Pick<Revisit, 'auntieName' | 'customerName'>

/** All that tells the visits to aunties from those to customers. */
export interface RevisitKind {
  titleWord: string
  type: number
  loadDue: typeof revisitApi.auntieUnrevisits
  /** Who is visited. */
  visited: keyof Named
  /** The other side of the contract. */
  other: { label: string; name: keyof Named }
  termLabel: string
  /** What a visit is saved under. */
  identify: (row: Unrevisit) => Pick<Unrevisit, 'contractAuntieId' | 'contractUnicode'>
}

export const auntieVisits: RevisitKind = {
  titleWord: '阿姨',
  type: revisitTypes.auntie,
  loadDue: revisitApi.auntieUnrevisits,
  visited: 'auntieName',
  other: { label: '客户：', name: 'customerName' },
  termLabel: '上下户时间：',
  identify: ({ contractAuntieId }) => ({ contractAuntieId }),
}

export const customerVisits: RevisitKind = {
  titleWord: '售后',
  type: revisitTypes.customer,
  loadDue: revisitApi.customerUnrevisits,
  visited: 'customerName',
  other: { label: '阿姨：', name: 'auntieName' },
  termLabel: '合同期限：',
  identify: ({ contractUnicode }) => ({ contractUnicode }),
}
