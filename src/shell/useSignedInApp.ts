import { useEffect, useState } from 'react'
import { createLazyPart } from '@/core/utils/createLazyPart'

/** Everything behind the sign-in. Browsers load it as a separate file. */
const signedInApp = createLazyPart('signedInApp', () => import('./signedInApp'))

export const loadSignedInApp = signedInApp.load

/** Returns everything behind the sign-in, or undefined until it is loaded. */
export function useSignedInApp() {
  const [part, setPart] = useState(signedInApp.find)

  useEffect(() => {
    loadSignedInApp().then(setPart)
  }, [])

  return part
}
