import Flag from '~icons/ph/flag-fill'

/** Marks who leads a crew. For the others it keeps the room, so that the names line up. */
export function LeaderFlag({ isLeader }: { isLeader?: boolean }) {
  return (
    <span className="mr-1.25 inline-block size-4 shrink-0 align-[-2px]">
      {isLeader && <Flag role="img" aria-label="队长" className="size-4 text-danger" />}
    </span>
  )
}
