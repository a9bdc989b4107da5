import { useEffect, useState } from 'react'
import { equals } from '#/base/equals'
import { today } from './dates'

/** The present day, also on a screen that stays open past midnight. */
export function useToday() {
  const [day, setDay] = useState(today)
  useEffect(() => {
    const timer = setInterval(() => setDay(day => (equals(day, today()) ? day : today())), 60_000)
    return () => clearInterval(timer)
  }, [])
  return day
}
