import type { ComponentType } from 'react'

/** An icon that is handed on, to get its size and colour from whoever draws it. */
export type IconComponent = ComponentType<{ className?: string }>
