import { useEffect } from 'react'
import { useEntry } from '#/widgets/frame/use-entry'
import { confirm } from '#/widgets/overlays/dialogs'

/** Asks first when the user goes back from a form in which one of these rows has been filled. */
export function useLeaveGuard(rows: { value?: unknown }[]) {
  const entry = useEntry()
  useEffect(() => {
    entry.onBack = () => {
      if (!rows.some(row => row.value)) return false
      void confirm('放弃已填写的内容?', { okText: '放弃' }).then(isSure => isSure && entry.close())
      return true
    }
  }, [])
}
