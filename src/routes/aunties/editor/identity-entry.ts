import { showToast } from '#/common/navigation/toast'
import { fillFromPhoto, lookUpBirthplace, readIdCardNo } from '#/domains/people/id-card'
import { Animal, Constellation } from '#/models/values/personal-values'
import { pickContact } from '#/platform/other-apps/contacts'
import type { Form } from '#/widgets/form/use-form'
import type { CheckState } from './check-indicator'
import type { IdentityValues } from './identity-values'
import { NameCheck } from './name-check'

interface EntryOptions {
  /** Only for somebody new do zodiac animal and star sign follow the birthday. */
  isNew?: boolean
  nameState?: CheckState
}

/** The rows of an identity form, and all that fills them without typing. A failed lookup says nothing. */
export class IdentityEntry {
  readonly rows: Form<IdentityValues>['rows']
  readonly nameCheck: NameCheck
  readonly isNew: boolean
  readonly #set: Form<IdentityValues>['set']

  constructor({ rows, set }: Form<IdentityValues>, { isNew = false, nameState }: EntryOptions) {
    this.rows = rows
    this.nameCheck = new NameCheck(rows.name, rows.idcardNo, nameState)
    this.isNew = isNew
    this.#set = set
  }

  readonly setBirthday = (birthday: Date | undefined) => {
    this.#set({ birthday })
    if (!this.isNew) return
    this.#set({
      animal: birthday && Animal.fromDate(birthday),
      constellation: birthday && Constellation.fromDate(birthday),
    })
  }

  readonly onIDCardNoChanged = (number = '') => {
    const { birthday, gender, isComplete } = readIdCardNo(number)
    if (birthday) this.setBirthday(birthday)
    if (gender) this.#set({ gender })
    if (isComplete) void lookUpBirthplace(this.rows, number)
  }

  readonly onIDCardUploadSuccess = (remotePath: string) =>
    fillFromPhoto(this.rows, remotePath, ({ number, name, birthday, gender, nationality }) => {
      this.#set({ idcardNo: number, name, gender, nationality })
      this.setBirthday(birthday)
    })

  readonly pickContact = async () => {
    try {
      const contact = await pickContact()
      if (contact?.fullName) this.#set({ name: contact.fullName })
      if (contact?.phoneNumber) this.#set({ mobile: contact.phoneNumber })
    } catch {
      showToast('无法使用通讯录, 请在系统设置中允许访问')
    }
  }
}
