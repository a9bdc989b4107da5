/*
 * Follows `toaster` and draws its current toast in a fixed layer that lets touches through to the
 * page below.
 */
import { useNotifier } from '#/base/state/use-notifier'
import { toaster } from '#/common/navigation/toast'

/** Shows what `showToast` was given, above everything else. */
export function ToastHost() {
  const toast = useNotifier(toaster, ({ toast }) => toast)
  // The status element stays while there is no toast; the key gives each new toast id a fresh
  // bubble, even for the same message.
  return (
    <div
      role="status"
      className="pointer-events-none fixed inset-0 z-50 flex items-center justify-center px-10 py-28 data-[gravity=bottom]:bottom-[var(--keyboard,0px)] data-[gravity=bottom]:items-end"
      data-gravity={toast?.gravity}
    >
      {toast && (
        <div
          key={toast.id}
          className="bubble rounded-xl bg-[#424242]/95 px-5 py-3 whitespace-pre-line text-center text-base text-white shadow-lg"
        >
          {toast.message}
        </div>
      )}
    </div>
  )
}
