import type { ReactNode } from 'react'
import { PrimaryButton, SecondaryButton } from '#/widgets/controls/buttons'
import { useLayer } from '#/widgets/frame/use-layer'
import { BottomPanel } from '#/widgets/overlays/bottom-panel'
import { type ChecksOf, type SaveOptions, useSave } from './save-form'
import type { Form } from './use-form'

interface FormPopupProps<Values, C, Answer> extends SaveOptions<Values, C, Answer> {
  form: Form<Values>
  title: string
  /** The title is only read out. */
  hidesTitle?: boolean
  buttonText?: string
  cancelText?: string
  /** Its height, if that does not follow from its rows. */
  extent?: number
  /** Stands in place of rows and buttons as long as the form cannot be filled in. */
  pending?: ReactNode
  /** Behind the button that saves, for another way to save. */
  otherButton?: ReactNode
  children: ReactNode
}

/** A few rows of a form at the bottom of the screen, for `pushPopup`. It closes as a `FormScreen` does. */
export function FormPopup<Values, C extends ChecksOf<Values, C>, Answer>({
  form,
  title,
  hidesTitle,
  buttonText = '保存',
  cancelText = '取消',
  extent,
  pending,
  otherButton,
  children,
  ...saving
}: FormPopupProps<Values, C, Answer>) {
  const { close } = useLayer()
  const save = useSave(form, saving)

  async function saveAndClose() {
    if (await save()) close()
  }

  return (
    <BottomPanel label={title} extent={extent}>
      {!hidesTitle && <h2 className="shrink-0 bg-page p-3 text-center text-base">{title}</h2>}
      {pending || (
        <>
          <div className="min-h-0 grow divide-y divide-line overflow-y-auto overscroll-contain">
            {children}
          </div>
          <div className="flex shrink-0 gap-2 whitespace-nowrap border-line border-t p-3">
            <SecondaryButton className="flex-1" onPressed={close}>
              {cancelText}
            </SecondaryButton>
            <PrimaryButton className="flex-1" onPressed={saveAndClose}>
              {buttonText}
            </PrimaryButton>
            {otherButton}
          </div>
        </>
      )}
    </BottomPanel>
  )
}
