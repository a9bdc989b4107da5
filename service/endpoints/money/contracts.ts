/*
 * Manages service contracts from signing to cancellation, including the aunties who serve in them.
 * A contract holds its engagements with the current one first, and the lists, edits and changes of
 * auntie rely on that order. Pausing, continuing, cancelling and changing the auntie go through
 * runningContract, which refuses a contract that has ended. Handlers change the stored contract in
 * place, and a refund on cancelling is booked before the status changes.
 */
import { holds } from '../../base/code-lists'
import { nextNumber } from '../../base/memory'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find } from '../../base/rows'
import { now } from '../../base/time'
import { auntieOf } from '../../data/aunties/aunties'
import { remindOfContract } from '../../data/company/todos'
import { customerOf } from '../../data/customers/customers'
import { accountsOfStore } from '../../data/money/accounts'
import { book, contractMoney, toCents } from '../../data/money/books'
import type { Period } from '../../data/money/contracts'
import {
  type Contract,
  contractCode,
  contractOf,
  contractStatuses,
  contracts,
  type Engagement,
  isRunning,
  periodOf,
  type Terms,
} from '../../data/money/contracts'
import { econtractsOf } from '../../data/money/econtracts'
import { jobs } from '../../data/orders/jobs'
import type { ByCode, Endpoints, Session } from '../../endpoint'

type Pay = Pick<Engagement, 'wages' | 'workdays' | 'auntieagencyfee'>
type Engaging = Period & Pay & { auntieunicode: string }
type Parties = Record<'customerid' | 'customername' | 'customermobile' | 'employ', string>
type ListRequest = Partial<Record<'customerid' | 'keyword' | 'employ' | 'sorttype', string>>

/**
 * Picks the fields by name, as termsOf does, so that other keys of the request do not end up in
 * the stored contract.
 */
const payOf = ({ wages, workdays, auntieagencyfee }: Pay) => ({ wages, workdays, auntieagencyfee })

const termsOf = (request: Terms): Terms => ({
  agencyfee: request.agencyfee,
  wagespaytime: request.wagespaytime,
  prechildbirth: request.prechildbirth,
  deposit: request.deposit,
  remain: request.remain,
  livetype: request.livetype,
  supplementary: request.supplementary,
  remark: request.remark,
})

const newEngagement = (request: Engaging, session: Session): Engagement => ({
  contractauntieid: nextNumber(),
  auntie: auntieOf(session, request.auntieunicode),
  ...periodOf(request),
  ...payOf(request),
})

function newContract(request: Parties & Engaging & Terms, session: Session) {
  const { customerid, customername, customermobile, employ } = request
  // One number makes both identifiers, so 12 gives the unicode H12 and the contractcode made from
  // 12. The engagement draws its own number later.
  const number = nextNumber()
  // The customer, job and auntie are looked up while the object is built; if one lookup throws,
  // nothing has been pushed.
  const contract: Contract = {
    unicode: `H${number}`,
    contractcode: contractCode(number),
    customer: customerOf(session, customerid),
    customername,
    customermobile,
    employ,
    employname: find(jobs(session), job => job.employcode === employ, '合同类型不存在').employname,
    ...periodOf(request),
    terms: termsOf(request),
    status: contractStatuses.inService,
    starttime: 0,
    engagements: [newEngagement(request, session)],
    truename: session.user.truename,
    createtime: now(),
  }
  contracts(session).push(contract)
  remindOfContract(session, contract)
  return contract
}

function editContract(contract: Contract, request: Engaging & Terms) {
  const period = periodOf(request)
  // The first engagement is the present one, since changeauntie puts the newcomer in front.
  // Earlier engagements are not touched by an edit.
  const [serving] = contract.engagements
  // Her own dates move only where they were those of the contract.
  for (const end of ['stime', 'etime'] as const) {
    // Take a contract from 100 to 200 whose auntie joined at 150. Moving it to 110 to 300 gives
    // her 150 to 300: her start differed and stays, her end was equal and follows.
    if (serving[end] === contract[end]) serving[end] = period[end]
  }
  Object.assign(serving, payOf(request))
  // Comes after the loop, which needs the contract's old dates to compare with. Only the period
  // and terms change here; customer and job in the request are ignored.
  return Object.assign(contract, period, { terms: termsOf(request) })
}

/**
 * Guard for the requests that need a live contract. It throws before its caller changes anything,
 * and an ended contract that was not cancelled is reported as completed.
 */
function runningContract(session: Session, { unicode }: ByCode) {
  const contract = contractOf(session, unicode)
  if (isRunning(contract)) return contract
  throw new Refusal(contract.status === contractStatuses.cancelled ? '合同已取消' : '合同已完成')
}

const listedEngagement = ({ auntie, ...engagement }: Engagement) => ({
  ...engagement,
  auntieunicode: auntie.unicode,
  username: auntie.username,
})

/**
 * Terms are flattened into the contract, and the customer object is reduced to its code. The fee
 * and workdays shown at the top are those of the first engagement.
 */
const listed = ({ customer, terms, engagements, ...contract }: Contract) => ({
  ...contract,
  ...terms,
  customerid: customer.unicode,
  auntieagencyfee: engagements[0].auntieagencyfee,
  workdays: engagements[0].workdays,
  auntielist: engagements.map(listedEngagement),
})

/** What has ended will not expire any more. */
const byExpiry = (a: Contract, b: Contract) =>
  Number(isRunning(b)) - Number(isRunning(a)) || a.etime - b.etime
const newestFirst = (a: Contract, b: Contract) => b.createtime - a.createtime

export const endpoints: Endpoints<Session> = {
  'contract/contractlist': (request: ListRequest & Paging, session) => {
    const { customerid, keyword = '', employ, sorttype } = request
    // A keyword of blanks trims to nothing and matches every name. By expiry, running contracts
    // come first: running ones ending at 300 and 200 and an ended one of 100 are listed as 200,
    // 300, 100. The filters have made a new array, so sort leaves the stored order alone.
    const found = contracts(session)
      .filter(contract => !customerid || contract.customer.unicode === customerid)
      .filter(contract => contract.customername.includes(keyword.trim()))
      .filter(contract => !employ || holds(employ, contract.employ))
      .sort(sorttype === 'expiretime' ? byExpiry : newestFirst)
    return paged(found, request, listed)
  },

  'contract/detail': (
    request: ByCode & { showfinance: number; showecontract: number },
    session,
  ) => {
    const contract = contractOf(session, request.unicode)
    // The totals are returned in any case, the entries only if showfinance is set. Without a
    // contractauntieid the call asks for the contract as a whole, with one for a single
    // engagement.
    const money = (key: string, contractauntieid?: number) => {
      const { list, ...totals } = contractMoney(session, contract.unicode, contractauntieid)
      return { ...totals, [key]: request.showfinance ? list : undefined }
    }
    // This auntielist must follow the spread of listed, as it replaces the plain one there with
    // one that includes money.
    return {
      ...listed(contract),
      ...money('customerfinance'),
      auntielist: contract.engagements.map(engagement => ({
        ...listedEngagement(engagement),
        ...money('auntiefinance', engagement.contractauntieid),
      })),
      econtracts: request.showecontract ? econtractsOf(session, contract) : undefined,
    }
  },

  'contract/contractsave': (request: Partial<ByCode> & Parties & Engaging & Terms, session) => {
    // The unicode decides: with one the contract is edited, without one a new contract is made.
    const { unicode } = request.unicode
      ? editContract(contractOf(session, request.unicode), request)
      : newContract(request, session)
    return { unicode }
  },

  'contract/continueservice': (request: ByCode, session) => {
    // starttime is 0 in a new contract and is overwritten each time service is continued.
    const started = { status: contractStatuses.inService, starttime: now() }
    Object.assign(runningContract(session, request), started)
    return {}
  },

  'contract/pauseservice': (request: ByCode, session) => {
    const paused = { status: contractStatuses.paused, pausetime: now() }
    Object.assign(runningContract(session, request), paused)
    return {}
  },

  'contract/cancelservice': (
    request: ByCode & { totalmoney?: number; cancelreson?: string; cancelcomment?: string },
    session,
  ) => {
    const contract = runningContract(session, request)
    // Without an amount, or with 0, the contract is cancelled and nothing is booked.
    if (request.totalmoney) {
      // The request names no account: the store's first own one pays, which is its cash.
      const accounts = accountsOfStore(session, session.user.switchstoreid)
      // Runs before the status changes, so if no account is found the contract is still running
      // and can be cancelled later. The comment joins what was given: a reason alone stands
      // without the separator.
      book(session, {
        subject: '退服务费',
        accountcode: find(accounts, row => !row.syspay, '本门店没有可退款的账户').accountcode,
        totalmoney: toCents(request.totalmoney),
        customer: contract.customer,
        contractunicode: contract.unicode,
        comment: [request.cancelreson, request.cancelcomment].filter(Boolean).join('，'),
      })
    }
    Object.assign(contract, { status: contractStatuses.cancelled, canceltime: now() })
    return {}
  },

  'contract/changeauntie': (request: ByCode & Engaging, session) => {
    const { engagements } = runningContract(session, request)
    const [leaving] = engagements
    const coming = newEngagement(request, session)
    // Both sides come from the auntie register, so comparing the objects is enough. The check
    // stands before the first change, so a refusal leaves the engagements as they were.
    if (coming.auntie === leaving.auntie) throw new Refusal('该阿姨正在本合同中服务')
    // Her term ends when the new one starts, but is not extended and does not end before it began.
    // For a term from 100 to 200, a start at 150 gives 150, 250 leaves 200, and 50 gives 100.
    leaving.etime = Math.max(leaving.stime, Math.min(leaving.etime, coming.stime))
    // Must go in front, because index 0 is read as the current engagement elsewhere.
    engagements.unshift(coming)
    return {}
  },

  'contract/auntieupdate': (
    request: ByCode & Period & Pick<Engagement, 'contractauntieid' | 'payable' | 'payment'>,
    session,
  ) => {
    const { unicode, contractauntieid, payable, payment } = request
    // Uses contractOf, not runningContract, so engagements of ended contracts can be corrected
    // too, including those of aunties who have left.
    const { engagements } = contractOf(session, unicode)
    const engagement = find(engagements, row => row.contractauntieid === contractauntieid)
    // payable and payment are written even when the request omits them, so a caller has to send
    // both each time.
    Object.assign(engagement, periodOf(request), { payable, payment })
    return {}
  },
}
