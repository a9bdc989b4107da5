import type { ReactNode } from 'react'
import type { Loaded } from '#/common/loading/use-load'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { useLayer } from '#/widgets/frame/use-layer'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { type ChecksOf, type SaveOptions, useSave } from './save-form'
import type { Form } from './use-form'

interface FormScreenProps<Values, C, Answer> extends SaveOptions<Values, C, Answer> {
  form: Form<Values>
  title: string
  /** In the place of the plain bar with the title in its middle. */
  header?: ReactNode
  /** Stands above the rows from edge to edge, and scrolls with them. */
  banner?: ReactNode
  /** Stays in sight with the button, such as an `AgreementLine`. */
  aboveButton?: ReactNode
  buttonText?: string
  /** Another button in front of the one that saves. */
  besideButton?: ReactNode
  /** The two share the width equally. */
  isEven?: boolean
  disabled?: boolean
  /** Settings are looked at again after they were saved. */
  staysOpen?: boolean
  /** For a save that cannot be taken back. */
  isDanger?: boolean
  /** The `FormGroup`s. */
  children: ReactNode
}

/**
 * A page that is one form: its groups of rows, and below them the button that saves it. It closes by
 * itself once it is saved; `onSaved` may have closed it with a result by then.
 */
export function FormScreen<Values, C extends ChecksOf<Values, C>, Answer>({
  form,
  title,
  header = <AppBar centerTitle title={title} />,
  banner,
  aboveButton,
  buttonText = '保存',
  besideButton,
  isEven,
  disabled,
  staysOpen,
  isDanger,
  children,
  ...saving
}: FormScreenProps<Values, C, Answer>) {
  const { close } = useLayer()
  const save = useSave(form, saving)

  async function saveAndClose() {
    if ((await save()) && !staysOpen) close()
  }

  return (
    <Screen
      header={header}
      footer={
        <>
          {aboveButton}
          <BottomButton
            beside={besideButton}
            isEven={isEven}
            disabled={disabled}
            isDanger={isDanger}
            onPressed={saveAndClose}
          >
            {buttonText}
          </BottomButton>
        </>
      }
    >
      {banner}
      <CardStack>{children}</CardStack>
    </Screen>
  )
}

interface PendingFormScreenProps<T> {
  title: string
  header?: ReactNode
  loaded: Loaded<T>
}

/** Stands in for an edit form until its record is there: what was not loaded cannot be saved. */
export function PendingFormScreen<T>({
  title,
  header = <AppBar centerTitle title={title} />,
  loaded,
}: PendingFormScreenProps<T>) {
  return (
    <Screen header={header}>
      <ReloadableView loaded={loaded} />
    </Screen>
  )
}
