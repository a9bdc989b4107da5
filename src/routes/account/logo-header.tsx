import Logo from '~icons/fluent-emoji-flat/house-with-garden'

/** The app's picture, its name and what it is. */
export function LogoHeader() {
  return (
    <div className="flex items-center justify-center gap-4 px-4">
      <Logo className="size-17.5 shrink-0 rounded-[20px] bg-accent/12 p-2.5" />
      <div className="whitespace-nowrap">
        <div className="font-medium text-[clamp(12px,9vw,35px)] text-accent leading-tight">
          {import.meta.env.VITE_PRODUCT_NAME}
        </div>
        <div className="text-[clamp(12px,4.4vw,18px)] text-hint">家政公司都在用的管理软件</div>
      </div>
    </div>
  )
}
