import { useEffect, useState } from 'react'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { useToday } from '#/common/clock/use-clock'
import { pushPage } from '#/common/navigation/navigator'
import type { TemplateListItem } from '#/models/api/sms/send-content'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { TextArea } from '#/widgets/form/inputs/text-area'
import { useSave } from '#/widgets/form/save-form'
import { useForm } from '#/widgets/form/use-form'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { CardStack } from '#/widgets/frame/card'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { RecipientsTile } from './recipients-tile'
import { type Recipient, type SendType, sendTypes } from './send-type'
import { TemplateListView } from './template-list-view'

const notes = [
  '1、生日提醒功能,将会在客户或阿姨生日的前一天上午10点，自动发送短信提醒。',
  '2、活动，节日提醒，将是选择后，及时进行发送。',
  '3、短信长度超过67个字(包括门店简称)，将分成两条短信。',
  '4、营销短信均需要国家通信局审核，不得带有敏感词等违法用途，短信提交后，有关部门均需要审核，所以提交成功并不代表短信能发送成功。',
  '5、因为国家对短信的监管审核，自定义短信不能保证100%发送成功。使用模板短信将极大程度提高短信到达率和发送成功率。',
].join('\n')

interface Campaign {
  type?: SendType
  recipients?: Recipient[]
  content?: string
}

export function SendView() {
  const form = useForm<Campaign>()
  // The type that the recipients belong to. The row runs ahead of it while birthdays are loaded.
  const [type, setType] = useState<SendType>()
  const [birthdays, setBirthdays] = useState<Record<SendType['code'], Recipient[]>>({})
  const [templateId, setTemplateId] = useState(0)
  const [isOwnText, setOwnText] = useState(false)

  const today = useToday().getTime()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next morning it is others' birthday
  useEffect(() => {
    setBirthdays({})
    if (!form.rows.type.value?.isBirthday) return
    form.set({ type: undefined, recipients: undefined })
    setType(undefined)
  }, [today])

  async function firstRecipients({ code, isBirthday, people }: SendType) {
    if (!isBirthday) return []
    if (birthdays[code]?.length) return birthdays[code]
    const celebrants = await runWithOverlay('加载中...', people.birthdaysToday())
    if (celebrants) setBirthdays({ ...birthdays, [code]: celebrants })
    return celebrants
  }

  async function onSendTypeChanged(chosen?: SendType) {
    const recipients = chosen && (await firstRecipients(chosen))
    if (!recipients) return form.set({ type })
    form.set({ recipients })
    setType(chosen)
  }

  async function onShowTemplateList() {
    const template = await pushPage<TemplateListItem>(close => <TemplateListView close={close} />)
    if (!template) return
    form.set({ content: template.content })
    setTemplateId(template.templateId ?? 0)
  }

  const onSend = useSave(form, {
    checks: {
      type: '请选择发送类型',
      recipients: (recipients, { type }) => !recipients?.length && type?.people.missingText,
      content: text => isWhiteSpaceOrNull(text) && '请选择短信模板或者输入自定义短信内容',
    },
    savingText: '加载中...',
    save({ type, recipients = [], content = '' }) {
      const codes = recipients.map(({ unicode }) => unicode)
      return type.people.send(isOwnText ? 0 : templateId, content, codes)
    },
    savedText: '发送成功',
  })

  return (
    <>
      <div className="min-h-0 flex-1 overflow-y-auto overscroll-contain">
        <CardStack>
          <FormGroup>
            <ChoiceSingleLabelTile
              controller={form.rows.type}
              label="发送类型"
              choices={sendTypes}
              crossAxisCount={2}
              onValueChanged={onSendTypeChanged}
            />
            {type && (
              <RecipientsTile
                controller={form.rows.recipients}
                type={type}
                celebrants={birthdays[type.code] ?? []}
              />
            )}
          </FormGroup>
          <FormGroup note={notes}>
            <div className="flex justify-end p-2">
              <PrimaryButton
                buttonType="outline"
                size="small"
                disabled={isOwnText}
                onPressed={onShowTemplateList}
              >
                选择模板
              </PrimaryButton>
            </div>
            <TextArea
              controller={form.rows.content}
              hintText="请输入短信文案内容"
              onValueChanged={() => setOwnText(true)}
            />
          </FormGroup>
        </CardStack>
      </div>
      <BottomButton onPressed={onSend}>确定</BottomButton>
    </>
  )
}
