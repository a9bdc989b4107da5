import { look } from '#/platform/platform'
import Rays from '~icons/ph/spinner-bold'
import Ring from '~icons/ph/spinner-gap-bold'

const Shape = look === 'ios' ? Rays : Ring

/** The sign that something is on its way, as the phone itself draws it. */
export function Spinner({ className = 'size-8' }: { className?: string }) {
  return <Shape className={`spinner text-accent ios:text-hint ${className}`} />
}
