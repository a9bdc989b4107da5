import { type ComponentProps, useState } from 'react'
import { IconButton } from '#/widgets/controls/icon-button'
import Eye from '~icons/ph/eye'
import EyeSlash from '~icons/ph/eye-slash'
import { StringInputTile } from './input-tile'

/** A row for a password, with an eye that shows and hides it. */
export function PasswordInputTile(props: ComponentProps<typeof StringInputTile>) {
  const [isShown, setShown] = useState(false)
  return (
    <StringInputTile
      {...props}
      obscureText={!isShown}
      suffixIcon={
        <IconButton
          label={isShown ? '隐藏密码' : '显示密码'}
          className={`-mx-1.5 ${isShown ? 'text-accent' : 'text-hint'}`}
          onPressed={() => setShown(!isShown)}
        >
          {isShown ? <Eye className="size-6" /> : <EyeSlash className="size-6" />}
        </IconButton>
      }
    />
  )
}
