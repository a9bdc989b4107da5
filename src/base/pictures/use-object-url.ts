import { useEffect, useState } from 'react'

/** An address of a file, for as long as the component shows it. */
export function useObjectUrl(file: Blob | undefined) {
  const [address, setAddress] = useState<string>()
  useEffect(() => {
    const address = file && URL.createObjectURL(file)
    setAddress(address)
    return () => {
      if (address) URL.revokeObjectURL(address)
    }
  }, [file])
  return address
}
