import { showToast } from '#/common/navigation/toast'
import {
  birthplaceOfIdCardNo,
  findBirthplace,
  readIdCardNo,
  recognizeIdCard,
} from '#/domains/people/id-card'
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
    if (isComplete) void this.#fillBirthplace(birthplaceOfIdCardNo(number))
  }

  readonly onIDCardUploadSuccess = async (remotePath: string) => {
    const card = await recognizeIdCard(remotePath).catch(() => undefined)
    if (!card) return
    const { number, name, birthday, gender, nationality, area } = card
    this.#set({ idcardNo: number, name, gender, nationality })
    this.setBirthday(birthday)
    await this.#fillBirthplace(findBirthplace(area))
  }

  readonly pickContact = async () => {
    try {
      const contact = await pickContact()
      if (contact?.fullName) this.#set({ name: contact.fullName })
      if (contact?.phoneNumber) this.#set({ mobile: contact.phoneNumber })
    } catch {
      showToast('无法使用通讯录, 请在系统设置中允许访问')
    }
  }

  /** A late answer gives way to another number, and to a place picked meanwhile. */
  async #fillBirthplace(lookup: ReturnType<typeof findBirthplace>) {
    const { idcardNo, birthplace } = this.rows
    const [number, place] = [idcardNo.value, birthplace.value]
    await lookup.then(
      found => {
        if (idcardNo.value === number && birthplace.value === place) birthplace.value = found
      },
      () => {},
    )
  }
}
