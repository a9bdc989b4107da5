import type { ReactNode } from 'react'
import { formatYMD } from '#/base/dates/dates'
import type { LaolaiRecord } from '#/models/api/auntie/inquiry-content'
import { Card } from '#/widgets/frame/card'
import { ValueRow } from '#/widgets/frame/value-row'
import type { InquireResult } from './inquire'

interface InquiryProps {
  isRunning: boolean
  result?: InquireResult
}

export function IdentityCard({ isRunning, result }: InquiryProps) {
  const identity = result?.identity
  return (
    <InquiryCard
      step={1}
      title="身份证验证"
      isRunning={isRunning}
      verdict={identity && { isGood: identity.cardIdStatus === 1, message: identity.message }}
      note="该数据直连官方身份证中心，覆盖全中国13亿人口，实施核查返回结果，保证100%的真实数据！"
    />
  )
}

export function LaolaiCard({ isRunning, result }: InquiryProps) {
  const laolai = result?.laolai
  const records = (laolai?.creditCode === 2 && laolai.list) || []
  return (
    <InquiryCard
      step={2}
      title="老赖查询"
      isRunning={isRunning}
      verdict={
        result && { isGood: laolai?.creditCode === 1, message: (laolai ?? result.identity).message }
      }
      note={
        <>
          老赖（失信被执行人）是指被人民法院判决需承担责任，但恶意不执行判决的人。该数据来源于
          {/* A phone hands addresses outside the app to its browser. */}
          <a
            href={import.meta.env.VITE_COURT_SITE}
            target="_blank"
            rel="noreferrer"
            className="py-3.5 text-link underline underline-offset-2 active:opacity-60"
          >
            中国最高人民法院
          </a>
          官方公开数据。
        </>
      }
    >
      {records.map((record, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: records have no identifier
        <RecordLines key={place} number={place + 1} record={record} />
      ))}
    </InquiryCard>
  )
}

interface InquiryCardProps {
  step: number
  title: string
  isRunning: boolean
  verdict?: { isGood: boolean; message?: string }
  note: ReactNode
  children?: ReactNode
}

const looks = {
  good: { text: 'text-success', pill: 'border-success/40 bg-success/10', badge: 'bg-success' },
  bad: { text: 'text-danger', pill: 'border-danger/40 bg-danger/10', badge: 'bg-danger' },
}

function InquiryCard({ step, title, isRunning, verdict, note, children }: InquiryCardProps) {
  const { text, pill, badge } = verdict?.isGood === false ? looks.bad : looks.good
  const waiting = isRunning ? '正在查询中...' : '未查询，请点击查询'
  return (
    <Card>
      <h2
        className={`flex w-fit items-center gap-2 rounded-full border p-1 pr-4 font-medium text-lg ${text} ${pill}`}
      >
        <span className={`grid size-7 place-items-center rounded-full text-on-accent ${badge}`}>
          {step}
        </span>
        {title}
      </h2>
      <p aria-live="polite" className={`py-4 text-lg ${verdict ? text : 'text-hint'}`}>
        {verdict ? verdict.message : waiting}
      </p>
      {children}
      <p className="border-line border-t pt-2 text-hint text-xs leading-relaxed">{note}</p>
    </Card>
  )
}

function RecordLines({ number, record }: { number: number; record: LaolaiRecord }) {
  const lines = [
    [`案号${number}`, record.caseCode],
    ['失信人姓名', record.name],
    ['失信描述', record.disruptTypeName],
    ['省份地区', record.areaName],
    ['立案时间', formatYMD(record.regDate)],
    ['执行法院', record.courtName],
    ['执行情况', record.performance],
    ['执行依据文号', record.gistId],
    ['公布时间', formatYMD(record.publishDate)],
    ['判决法院', record.gistUnit],
    ['判决详情', record.duty],
  ]
  return (
    <div className="border-line border-t py-2">
      {lines.map(([label, value]) => (
        <ValueRow key={label} label={`${label}： `}>
          {value}
        </ValueRow>
      ))}
    </div>
  )
}
