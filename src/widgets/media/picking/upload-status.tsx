import type { ReactNode } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import type { UploadTask } from '#/common/uploads/upload-task'
import CloudArrowUp from '~icons/ph/cloud-arrow-up-fill'
import WarningCircle from '~icons/ph/warning-circle-bold'

/** Lies over a thumbnail until its upload has succeeded. */
export function UploadStatus({ task }: { task: UploadTask }) {
  const status = useNotifier(task.changes, () => task.status)
  const progress = useNotifier(task.changes, () => task.progress)
  if (status === 'success') return null
  const [label, sign] = (
    {
      waiting: ['未上传', <CloudArrowUp key="sign" className="size-8" />],
      scheduled: ['等待上传', <CloudArrowUp key="sign" className="size-8 text-[#2196f3]" />],
      uploading: ['正在上传', <ProgressRing key="sign" progress={progress} />],
      failed: ['上传失败', <WarningCircle key="sign" className="size-8 text-[#ff5252]" />],
    } satisfies Record<string, [string, ReactNode]>
  )[status]
  return (
    <span
      role="img"
      aria-label={label}
      className="absolute inset-0 flex items-center justify-center bg-black/40 text-white"
    >
      {sign}
    </span>
  )
}

function ProgressRing({ progress }: { progress?: number }) {
  const isKnown = progress !== undefined
  return (
    <>
      <svg
        aria-hidden
        viewBox="0 0 34 34"
        className={`size-8.5 fill-none stroke-4 stroke-current ${isKnown ? '' : 'animate-spin'}`}
      >
        <circle cx="17" cy="17" r="15" opacity="0.3" />
        <circle
          cx="17"
          cy="17"
          r="15"
          pathLength="1"
          strokeDasharray={`${progress ?? 0.25} 1`}
          transform="rotate(-90 17 17)"
        />
      </svg>
      {isKnown && (
        <span className="absolute font-bold text-[10px]">{Math.floor(progress * 100)}%</span>
      )}
    </>
  )
}
