import { useLayoutEffect } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import { useLoad } from '#/common/loading/use-load'
import { financeUtils } from '#/common/reference/finance-utils'
import { profileNotifier, workingStore } from '#/common/session/profile-change-notifier'
import type { Account } from '#/models/money/account'
import { otherSubject, type PayType, type Subject, TargetType } from '#/models/money/subject'
import { same } from '#/models/values/codes'
import type { Form } from '#/widgets/form/use-form'
import { workingAccounts } from './working-accounts'

/** What every form that books money holds. */
export interface BookingValues {
  payType: PayType
  targetType: TargetType
  subject: Subject
  amount: number
  account: Account
  remark: string
}

export interface BookingChoices {
  subjects: Subject[]
  accounts: Account[]
}

/** Loads the subjects and the store's accounts, and keeps one of each chosen that the form offers. */
export function useBookingChoices({ rows, read, set }: Form<BookingValues>) {
  // The store can be switched on another phone, and here with an answer that comes late.
  const storeId = useNotifier(profileNotifier, workingStore)?.id
  const loaded = useLoad({ load: loadChoices, query: storeId, on: ['subjects', 'accounts'] })
  const choices = loaded.data

  useLayoutEffect(() => {
    if (!choices) return
    const choose = () => set(chosenAgain(choices, read()))
    choose()
    const stops = [rows.payType.subscribe(choose), rows.targetType.subscribe(choose)]
    return () => {
      for (const stop of stops) stop()
    }
  }, [choices, rows, read, set])

  return loaded
}

async function loadChoices(): Promise<BookingChoices> {
  return { subjects: await financeUtils.subjects(), accounts: await workingAccounts() }
}

/** Those for this direction of money and this kind of party. */
export function offeredSubjects(subjects: Subject[], values: Partial<BookingValues>) {
  if (values.targetType === TargetType.other) return [otherSubject]
  return subjects.filter(
    ({ payType, targetType }) =>
      payType === values.payType &&
      (targetType === values.targetType || targetType === TargetType.general),
  )
}

function chosenAgain({ subjects, accounts }: BookingChoices, values: Partial<BookingValues>) {
  const { subject, account } = values
  // One that was typed in stays as long as it suits, whether the list knows it yet or not.
  const offered = offeredSubjects(subject ? [...subjects, subject] : subjects, values)
  return {
    subject: offered.find(other => same(other, subject)) ?? offered[0],
    account: accounts.find(other => same(other, account)) ?? accounts[0],
  }
}
