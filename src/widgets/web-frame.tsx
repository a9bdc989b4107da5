interface WebFrameProps {
  address: string
  title: string
}

/** A web page inside the app. Give it another `key` to load the page again. */
export function WebFrame({ address, title }: WebFrameProps) {
  return <iframe className="w-full flex-1 border-0 bg-card" src={address} title={title} />
}
