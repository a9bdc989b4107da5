/*
 * Serves the customer register: searching, showing, saving and deleting customers, marking their
 * urgency and tags, and listing coming birthdays. Stored customers use other field names than the
 * client, so listed and details translate on the way out and changesOf on the way in. Edits to an
 * existing customer go through changeCustomer together with a text that describes the change,
 * while a new customer is built from defaults and pushed straight into the register.
 */
import { daysToBirthday } from '../../base/birthdays'
import { split } from '../../base/code-lists'
import { nextNumber } from '../../base/memory'
import { masked } from '../../base/mobile'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { find, remove, statusTotal } from '../../base/rows'
import { requireAdministrator } from '../../data/company/rights'
import { staffOf } from '../../data/company/staff'
import { storeName } from '../../data/company/stores'
import type { Details } from '../../data/customers/customer-details'
import { customerFilters } from '../../data/customers/customer-filters'
import { sources, tags } from '../../data/customers/customer-marks'
import {
  type Customer,
  changeCustomer,
  customerOf,
  customers,
  newCustomer,
} from '../../data/customers/customers'
import { contracts } from '../../data/money/contracts'
import { jobNames } from '../../data/orders/jobs'
import { areaName } from '../../data/reference/areas'
import { listedPerson, type Query, query, urgencies } from '../../data/register'
import type { Endpoints, Session } from '../../endpoint'

type ById = { id: string }

/**
 * An empty remark or address becomes undefined, and JSON then leaves the key out of the reply.
 */
const listed = (customer: Customer, session: Session) => ({
  id: customer.unicode,
  customercode: customer.usercode,
  customername: customer.username,
  employ: jobNames(session, customer.employ).join(','),
  tagcode: customer.tagcode.join(','),
  remark: customer.remark || undefined,
  customerstatus: customer.customerstatus,
  sourcename: sources(session).find(source => source.sourcecode === customer.sourcecode)
    ?.sourcename,
  address: customer.address || undefined,
  ...listedPerson(customer),
})

function details(customer: Customer, session: Session) {
  // What is named here stays out of the spread below. The creator and the log are not returned at
  // all, and the others return under the client's names or, like urgentmobile, masked.
  const { usercode, username, urgentmobile, admin, creator, log, ...details } = customer
  const wanted = jobNames(session, customer.employ).join('、')
  // The labels become the lines of the shared text, in this order, and a label without text is
  // dropped. A wagemin of 8000 gives 【工资】8000元/月起, while 0 gives 面议.
  const shared = {
    需求: wanted,
    地区: areaName(customer.areaid),
    工资: customer.wagemin ? `${customer.wagemin}元/月起` : '面议',
    休息: customer.rest,
    工作内容: customer.workcontent,
  }
  // The spread comes first because it still holds the full mobile number; the masked one below has
  // to overwrite it.
  return {
    ...details,
    customercode: usercode,
    customername: username,
    employ: customer.employ.join(','),
    tagcode: customer.tagcode.join(','),
    mobile: masked(customer.mobile),
    mobilebak: masked(urgentmobile),
    adminunicode: admin.unicode,
    truename: admin.truename,
    storename: storeName(session, admin.storeid),
    cardimgshow: session.file(customer.cardimg),
    sharecontent: Object.entries(shared)
      .flatMap(([label, text]) => (text ? `【${label}】${text}` : []))
      .join('\n'),
  }
}

type Saved = Partial<
  Details &
    Pick<Customer, 'mobile' | 'sourcecode' | 'address' | 'remark' | 'customerstatus'> &
    Record<'customercode' | 'customername' | 'mobilebak' | 'employ' | 'adminunicode', string>
>

/** A key that is left out changes nothing, and nobody is without a number. */
function changesOf(request: Saved, session: Session): Partial<Customer> {
  const { customercode, customername, mobilebak, employ, adminunicode, ...others } = request
  // An empty customercode counts as left out, but an empty customername is kept and clears the
  // name. An adminunicode that matches no staff member gives undefined, so the present admin
  // stays.
  const renamed = {
    usercode: customercode || undefined,
    username: customername,
    urgentmobile: mobilebak,
    employ: employ?.split(','),
    admin: staffOf(session).find(user => user.unicode === adminunicode),
  }
  // Undefined values must go, because the result is spread or assigned over a customer and would
  // wipe the stored values.
  const given = Object.entries(renamed).filter(([, value]) => value !== undefined)
  return { ...others, ...Object.fromEntries(given) }
}

/**
 * Fields whose old and new values are written out in the log. A change to a field without a label
 * here gets the general line instead.
 */
const logged = {
  usercode: '编号',
  username: '姓名',
  address: '地址',
  remark: '内部备注',
  workcontent: '工作内容',
  rest: '休息时间',
}

/** A line for each text that changes, and one for all the rest. */
function changeText(customer: Customer, changes: Partial<Customer>) {
  // Values are compared as JSON because employ arrives as a fresh array, which === would report as
  // changed every time. Changing mobile, wagemin and an empty remark to "x" gives two lines: the
  // general one, once, and 内部备注：无 → x.
  const lines = (Object.keys(changes) as (keyof Customer & keyof typeof logged)[])
    .filter(key => JSON.stringify(changes[key]) !== JSON.stringify(customer[key]))
    .map(key =>
      logged[key]
        ? `${logged[key]}：${customer[key] || '无'} → ${changes[key] || '无'}`
        : '修改客户资料',
    )
  return [...new Set(lines)].join('<br>')
}

export const endpoints: Endpoints<Session> = {
  'customer/customerlist': (
    request: Query<typeof customerFilters> & Paging & { customerstatus?: number },
    session,
  ) => {
    const { page, limit, customerstatus: status, ...asked } = request
    // The status is kept out of this query so that statuscount below covers every status among the
    // matches, even when the page shows just one of them.
    const found = query(customers(session), customerFilters, asked)
    const ofStatus = found.filter(row => status === undefined || row.customerstatus === status)
    return {
      ...paged(ofStatus, { page, limit }, customer => listed(customer, session)),
      statuscount: statusTotal(found, customer => customer.customerstatus),
    }
  },

  'customer/detail': ({ id }: ById, session) => details(customerOf(session, id), session),

  'customer/saveinfo': ({ id, ...request }: Saved & Partial<ById>, session) => {
    const changes = changesOf(request, session)
    if (id) {
      const customer = customerOf(session, id)
      // changeText is evaluated before changeCustomer is entered, so it still compares against the
      // old values.
      changeCustomer(customer, changes, changeText(customer, changes), session)
      return { unicode: id }
    }
    // The changes are spread last, so what the request gives wins over the defaults of
    // newCustomer.
    const customer = { ...newCustomer(`K${nextNumber()}`, session.user), ...changes }
    customers(session).push(customer)
    return { unicode: customer.unicode }
  },

  'customer/delcustomer': ({ id }: ById, session) => {
    // Comes before the lookup, so a user without the right is stopped before the customer is
    // searched for.
    requireAdministrator(session)
    const deleted = customerOf(session, id)
    remove(customers(session), customer => customer === deleted)
    return {}
  },

  'customer/seturgentstatus': ({ id, urgentstatus }: ById & { urgentstatus: number }, session) => {
    const content = `修改紧急状态：${urgencies.get(urgentstatus)}`
    changeCustomer(customerOf(session, id), { urgentstatus }, content, session)
    return {}
  },

  'customer/settag': (request: ById & { tagcode?: string }, session) => {
    const tagcode = split(request.tagcode)
    // Each code is looked up before anything is saved. The codes replace the customer's whole tag
    // list; they are not added to it.
    const names = tagcode.map(code => find(tags(session), tag => tag.code === code).tagname)
    const content = `修改标签：${names.join('、') || '无'}`
    changeCustomer(customerOf(session, request.id), { tagcode }, content, session)
    return {}
  },

  'customer/loglist': ({ id }: ById, session) => paged(customerOf(session, id).log),

  'customer/birthlist': ({ day = 7, ...paging }: Paging & { day?: number }, session) => {
    // The nearer of the two dates counts: 12 and 3 days give 3. With neither date known, Math.min
    // of nothing is Infinity, so the customer drops out of the filter below.
    const daysOf = ({ birthday, childbirth }: Customer) =>
      Math.min(...[birthday, childbirth].filter(Boolean).map(daysToBirthday))
    // filter makes a new array, so sorting leaves the register's order alone. A customer without a
    // contract is dropped, and one with several appears once, with the first contract found.
    const coming = customers(session)
      .filter(customer => daysOf(customer) <= day)
      .sort((a, b) => daysOf(a) - daysOf(b))
      .flatMap(customer => contracts(session).find(row => row.customer === customer) ?? [])
    return paged(
      coming.map(({ customer, unicode, contractcode, truename }) => ({
        customerid: customer.unicode,
        customername: customer.username,
        contractunicode: unicode,
        contractcode,
        truename,
        birthday: customer.birthday,
        childbirth: customer.childbirth,
      })),
      paging,
    )
  },
}
