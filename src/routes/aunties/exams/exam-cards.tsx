import { durationText } from '#/base/dates/duration-text'
import { moment2 } from '#/base/dates/relative-dates'
import type { ExamListItem, ExamResultListItem } from '#/models/api/auntie/exams-content'
import { TimeText } from '#/widgets/controls/time-text'
import { Card } from '#/widgets/frame/card'
import { ValueRow } from '#/widgets/frame/value-row'
import { shareUrl } from '#/widgets/share/common-share-route'
import ShareNetwork from '~icons/ph/share-network'

const examTitle = (name = '') => `${name}评测`

const timeText = (seconds?: number) =>
  seconds === undefined ? '--' : durationText(seconds).replace(/分$/, '分钟')

function shareExam({ name, paperUrl = '' }: ExamListItem) {
  return shareUrl({
    actions: ['session', 'timeline', 'album', 'clipboard'],
    wxUrl: paperUrl,
    wxTitle: examTitle(name),
    wxDescription: '快来测测您能得多少分吧！',
    hasThumbnail: false,
    copyCaption: '复制评测链接',
  })
}

export function ExamCard({ exam }: { exam: ExamListItem }) {
  const { name, questionCount = '--', allowedMinutes } = exam
  return (
    <Card onPressed={() => shareExam(exam)}>
      <Title name={name} />
      <span className="flex items-center gap-3">
        <span className="flex-1">
          <ValueRow label="题目数量：">{questionCount}题</ValueRow>
          <ValueRow label="评测时长：">{timeText(allowedMinutes && allowedMinutes * 60)}</ValueRow>
        </span>
        <span className="flex items-center gap-1 text-success">
          <ShareNetwork className="size-5" />
          分享
        </span>
      </span>
    </Card>
  )
}

export function ExamResultCard({ result }: { result: ExamResultListItem }) {
  return (
    <Card>
      <Title name={result.examName} />
      <ValueRow label="阿姨姓名：">{result.auntieName}</ValueRow>
      <ValueRow label="阿姨电话：">{result.mobile}</ValueRow>
      <ValueRow label="评测得分：">
        <b className="font-semibold text-accent">{result.score}</b>
      </ValueRow>
      <ValueRow label="评测用时：">{timeText(result.usedSeconds)}</ValueRow>
      <ValueRow label="评测时间：">
        <TimeText
          time={result.createTime}
          format={time => moment2(time, { ymd: 'yyyy年MM月dd日', hms: 'HH点mm分' })}
        />
      </ValueRow>
    </Card>
  )
}

function Title({ name }: { name?: string }) {
  return (
    <span className="mb-2 block border-line border-b pb-2 font-medium text-base">
      {examTitle(name)}
    </span>
  )
}
