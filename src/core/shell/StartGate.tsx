import { type PropsWithChildren, useEffect, useState } from 'react'
import { prepared } from './startUp'

/** Draws nothing until the saved session is back, so that no screen starts from an empty store. */
export function StartGate({ children }: PropsWithChildren) {
  const [isOpen, setIsOpen] = useState(false)

  useEffect(() => {
    prepared.then(() => setIsOpen(true))
  }, [])

  return isOpen ? children : null
}
