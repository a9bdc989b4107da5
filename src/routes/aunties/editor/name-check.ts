import { auntieApi } from '#/api/auntie-api'
import { ValueController } from '#/base/state/value-controller'
import { pages } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { authorized } from '#/common/session/failures'
import { alert, confirm } from '#/widgets/overlays/dialogs'
import type { CheckState } from './check-indicator'

const mismatch = '阿姨姓名与身份证不匹配'

/** Whether the name and the card number in two rows belong together. Any change of them forgets it. */
export class NameCheck extends ValueController<CheckState> {
  #changes = 0

  constructor(
    private readonly name: ValueController<string>,
    private readonly number: ValueController<string>,
    first?: CheckState,
  ) {
    super(first)
    for (const row of [name, number]) {
      row.subscribeToValue(() => {
        this.#changes++
        this.clear()
      })
    }
  }

  async query() {
    const name = this.name.value ?? ''
    const idcardNo = this.number.value ?? ''
    this.clear()
    if (!name.trim()) return showToast('请输入阿姨姓名！')
    if (!idcardNo.trim()) return showToast('请输入阿姨身份证！')
    if (idcardNo.trim().length !== 18) return showToast('请输入正确的阿姨身份证位数！')

    const changes = this.#changes
    const { top } = pages
    this.value = 'querying'
    const call = auntieApi.queryAuntieName({ idcardNo, name })
    const answer = await authorized(call).catch(() => undefined)
    if (changes !== this.#changes) return
    this.value = answer && (answer.cardIdStatus === 1 ? 'passed' : 'warning')
    // On another screen nobody would know whom it is about.
    if (this.value === 'warning' && pages.top === top) await alert(mismatch)
  }

  async showMismatch() {
    if ((await confirm(mismatch, { cancelText: '重新查询' })) === false) await this.query()
  }

  /** After a mismatch the user decides. */
  async allowsSaving() {
    if (this.value === 'querying') {
      showToast('正在查询阿姨姓名与身份证是否匹配，请稍后')
      return false
    }
    if (this.value !== 'warning') return true
    return confirm(`${mismatch}，是否继续录入？`, {
      message: '继续录入将会影响保险、体检等需要阿姨实名信息的相关业务。',
      cancelText: '停止录入',
      okText: '继续录入',
    })
  }
}
