import { useNotifier } from '#/base/state/use-notifier'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { rights } from '#/common/session/rights'
import { type ModuleCode, modules } from '#/domains/shell/modules'
import { ModuleCell } from './module-cell'

/** The features that a nursing or a cleaning company needs most, and the way to all others. */
export function Shortcuts({ isClean }: { isClean: boolean }) {
  const shown = useNotifier(profileNotifier, () =>
    (isClean ? cleanShortcuts : nurseShortcuts).filter(isShown),
  )
  return (
    <div className="grid grid-cols-5 px-1 py-2 text-xs">
      {shown.map(code => (
        <ModuleCell key={code} module={modules[code]} className="py-2" />
      ))}
    </div>
  )
}

/** The contracts only fill the gap where the paid features are not offered. */
function isShown(code: ModuleCode) {
  return code === '/customer/contracts' ? !rights.seeAllFeatures() : modules[code].hasRight()
}

const cleanShortcuts: ModuleCode[] = [
  '/_hide/hide1',
  '/_hide/hide2',
  '/_hide/hide3',
  '/_hide/hide4',
  '/_hide/hide5',
  '/additional/health',
  '/additional/buyInsurance',
  '/popularize/poster',
  '/popularize/article',
  '/customer/contracts',
  '/',
]

const nurseShortcuts: ModuleCode[] = [
  '/auntie/new',
  '/customer/new',
  '/additional/3',
  '/customer/videoInterview',
  '/customer/customerRevisit',
  '/customer/contracts',
  '/popularize/poster',
  '/popularize/article',
  '/additional/health',
  '/additional/buyInsurance',
  '/',
]
