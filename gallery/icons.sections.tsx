/*
 * Draws each entry of `featureIcons` above its code in five columns, so a new entry appears
 * without a change here.
 */
import { featureIcons } from '#/domains/shell/feature-icons'

export const sections = {
  图标: () => (
    <div className="grid grid-cols-5 gap-4 bg-card p-4 text-center text-2xs">
      {Object.entries(featureIcons).map(([code, Icon]) => (
        <div key={code}>
          <Icon className="mx-auto size-9 text-accent" />
          {code}
        </div>
      ))}
    </div>
  ),
}
