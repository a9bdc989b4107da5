import { useEffect, useState } from 'react'

const stay = 3000

interface TickerProps {
  /** Absent as long as nobody knows them. */
  texts?: (string | undefined)[]
  emptyText: string
  /** Gets the place of the text that is shown. */
  onPressed: (place: number) => void
  /** Given once they could not be loaded, if they are still absent. */
  onRetry?: () => void
}

/** Shows texts in turn, the next one pushing the last one out at the top. */
export function Ticker({ texts, emptyText, onPressed, onRetry }: TickerProps) {
  const [turn, setTurn] = useState(0)
  const count = texts?.length ?? 1

  useEffect(() => {
    if (count < 2) return
    const timer = setInterval(() => setTurn(turn => turn + 1), stay)
    return () => clearInterval(timer)
  }, [count])

  if (!texts && onRetry) return <Remark text="加载失败，点击重试" onPressed={onRetry} />
  if (!count) return <Remark text={emptyText} onPressed={() => onPressed(0)} />
  const turns = turn && count > 1 ? [turn - 1, turn] : [turn]
  return (
    <button type="button" className={frame} onClick={() => onPressed(turn % count)}>
      {turns.map(nth => (
        <span
          key={nth}
          aria-hidden={nth !== turn}
          className={`absolute inset-0 flex items-center transition-transform duration-(--move) ease-in-out ${nth < turn ? '-translate-y-full' : turn ? 'starting:translate-y-full' : ''}`}
        >
          <span className="line-clamp-2">{texts?.[nth % count]}</span>
        </span>
      ))}
    </button>
  )
}

function Remark({ text, onPressed }: { text: string; onPressed: () => void }) {
  return (
    <button type="button" className={`${frame} text-hint`} onClick={onPressed}>
      {text}
    </button>
  )
}

const frame =
  'relative h-full min-w-0 flex-1 overflow-hidden text-left leading-snug active:opacity-60'
