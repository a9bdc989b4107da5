import { useState } from 'react'
import { interviewApi } from '#/api/interview-api'
import { format } from '#/base/dates/dates'
import { pushPopup } from '#/common/navigation/navigator'
import { basicsUtils } from '#/common/reference/basics-utils'
import { showAuntiesPicker } from '#/domains/aunties/aunties-picker'
import type { Auntie } from '#/models/aunties/auntie'
import type { InterviewType } from '#/models/values/reference-values'
import { ChoiceDateTimeTile } from '#/widgets/form/choices/choice-date-tiles'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { FormPopup } from '#/widgets/form/form-popup'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { TextTile } from '#/widgets/form/text-tile'
import { useForm } from '#/widgets/form/use-form'

/** Books an interview of a customer with each of the aunties that the user picks. */
export async function showNewInterview(customerUnicode: string) {
  const aunties = await showAuntiesPicker()
  if (!aunties?.length) return
  await pushPopup(<NewInterviewForm customerUnicode={customerUnicode} aunties={aunties} />)
}

interface Values {
  aunties: readonly Auntie[]
  time: Date
  type: InterviewType
  comment: string
}

interface NewInterviewFormProps {
  customerUnicode: string
  aunties: readonly Auntie[]
}

function NewInterviewForm({ customerUnicode, aunties }: NewInterviewFormProps) {
  const form = useForm<Values>({ aunties })
  const [openedAt] = useState(() => new Date())
  return (
    <FormPopup
      form={form}
      title="匹配面试"
      hidesTitle
      cancelText="取 消"
      buttonText="确 定"
      checks={{ time: '请选择面试时间', type: '请选择面试地址' }}
      save={({ time, type, comment }) =>
        interviewApi.newInterview({
          customerUnicode,
          auntieUnicodes: aunties.map(({ unicode }) => unicode),
          type: type.code,
          comment,
          time,
        })
      }
      savedText="保存成功"
    >
      <TextTile
        label="面试阿姨"
        required
        isAutoSizeText
        valueFormatter={aunties => aunties.map(({ name }) => name).join(',')}
        controller={form.rows.aunties}
      />
      <ChoiceDateTimeTile
        label="面试时间"
        hintText="请选择面试时间"
        pickMode="ymdhm"
        minDateTime={openedAt}
        valueFormatter={time => format(time, 'yyyy年MM月dd日 HH点mm分')}
        controller={form.rows.time}
      />
      <ChoiceSingleTile
        label="面试地址"
        hintText="请选择面试地址"
        pickerType="normal"
        choices={basicsUtils.interviewTypes}
        controller={form.rows.type}
      />
      <StringInputTile
        label="面试备注"
        hintText="请添加地址，注意事项等"
        controller={form.rows.comment}
      />
    </FormPopup>
  )
}
