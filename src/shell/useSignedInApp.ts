import { useEffect, useState } from 'react'
import { latePart } from '@/core/utils/latePart'

/** Everything behind the sign-in. Browsers load it as a separate file. */
const signedInApp = latePart('signedInApp', () => import('./signedInApp'))

export const loadSignedInApp = signedInApp.load

/** Returns everything behind the sign-in, or undefined until it is loaded. */
export function useSignedInApp() {
  const [part, setPart] = useState(signedInApp.find)

  useEffect(() => {
    loadSignedInApp().then(setPart)
  }, [])

  return part
}
