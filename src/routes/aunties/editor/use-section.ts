import { type Ref, useImperativeHandle } from 'react'
import { type ChecksOf, type SaveOptions, useSave } from '#/widgets/form/save-form'
import type { Form } from '#/widgets/form/use-form'

export const tabTitles = ['身份', '求职信息', '个人资料', '照片']

/** What the editor asks of the tab that is being left. */
export interface Section {
  /** Whether it may be left. If not, the user has been told why. */
  onNextOrSave: () => boolean | Promise<boolean>
}

export interface SectionProps<Data> {
  unicode: string
  data: Data
  ref: Ref<Section>
}

/** Saves a tab's form whenever it is left, once anything has been entered into it. */
export function useSection<Values, C extends ChecksOf<Values, C>, Answer>(
  ref: Ref<Section>,
  form: Form<Values>,
  saving: SaveOptions<Values, C, Answer>,
) {
  const save = useSave(form, { ...saving, tellsAll: true })
  useImperativeHandle(ref, () => ({ onNextOrSave: () => !form.isTouched || save() }))
}
