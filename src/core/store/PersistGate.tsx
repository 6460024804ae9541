import { type PropsWithChildren, useEffect, useState } from 'react'
import { persistor } from './store'

/** Draws nothing until the saved slices are back, so that no screen starts from an empty store. */
export function PersistGate({ children }: PropsWithChildren) {
  const [isRestored, setIsRestored] = useState(false)

  useEffect(() => {
    persistor.restored.then(() => setIsRestored(true))
  }, [])

  return isRestored ? children : null
}
