import type { ReactNode } from 'react'
import { pages } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { PrimaryButton, SecondaryButton } from '#/widgets/controls/buttons'
import { useEntry } from '#/widgets/frame/use-entry'
import { BottomPanel } from '#/widgets/overlays/bottom-panel'

interface FormPopupProps<T> {
  title: string
  /** Gives what was saved. As long as it gives nothing, the form stays as it is. */
  onSave: () => Promise<T | undefined>
  children: ReactNode
}

/** Opens a few rows of a form at the bottom of the screen, and gives what was saved. */
export function showFormPopup<T>(props: FormPopupProps<T>) {
  return pages.push<T>('popup', <FormPopup {...props} />).closed
}

function FormPopup<T>({ title, onSave, children }: FormPopupProps<T>) {
  const { close } = useEntry()

  async function save() {
    const saved = await onSave()
    if (saved === undefined) return
    showToast('修改成功')
    close(saved)
  }

  return (
    <BottomPanel label={title}>
      <h2 className="shrink-0 bg-page py-3 text-center text-base">{title}</h2>
      <div className="min-h-0 divide-y divide-line overflow-y-auto overscroll-contain">
        {children}
      </div>
      <div className="flex shrink-0 gap-3 border-line border-t p-3">
        <SecondaryButton className="h-11 flex-1" onPressed={() => close()}>
          取消
        </SecondaryButton>
        <PrimaryButton className="h-11 flex-1" onPressed={save}>
          保存
        </PrimaryButton>
      </div>
    </BottomPanel>
  )
}
