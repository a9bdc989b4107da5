const tones = {
  accent: 'bg-accent/10 text-accent',
  orange: 'bg-warning/10 text-warning',
  blue: 'bg-link/10 text-link',
  green: 'bg-success/10 text-success',
  grey: 'bg-hint/10 text-hint',
}

export type Tone = keyof typeof tones

/** A word or two on a pale ground of their colour. */
export function Tag({ tone = 'orange', children }: { tone?: Tone; children?: string }) {
  if (!children) return null
  return <span className={`shrink-0 rounded px-1.5 py-0.5 text-xs ${tones[tone]}`}>{children}</span>
}
