import type { ComponentProps } from 'react'
import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { IconButton } from '#/widgets/controls/icon-button'
import Eye from '~icons/ph/eye'
import EyeSlash from '~icons/ph/eye-slash'
import { StringInputTile } from './input-tile'

interface PasswordInputTileProps extends ComponentProps<typeof StringInputTile> {
  /** For several rows that are shown and hidden together. */
  visibility?: ValueController<boolean>
}

/** A row for a password, with an eye that shows and hides it. */
export function PasswordInputTile({ visibility, ...props }: PasswordInputTileProps) {
  const [eye, isShown] = useController(visibility)

  function toggle() {
    eye.value = !isShown
  }

  return (
    <StringInputTile
      {...props}
      obscureText={!isShown}
      suffixIcon={
        <IconButton
          label={isShown ? '隐藏密码' : '显示密码'}
          className={isShown ? 'text-accent' : 'text-hint'}
          onPressed={toggle}
        >
          {isShown ? <Eye className="size-6" /> : <EyeSlash className="size-6" />}
        </IconButton>
      }
    />
  )
}
