import { useEffect, useState } from 'react'
import { latePart } from '@/core/utils/latePart'

/** Without it a person gets no further than the sign-in. */
const signedInApp = latePart('signedInApp', () => import('./signedInApp'))

export const loadSignedInApp = signedInApp.load

/** What is behind the sign-in, as soon as it is there. */
export function useSignedInApp() {
  const [loaded, setLoaded] = useState(signedInApp.find)

  useEffect(() => {
    loadSignedInApp().then(setLoaded)
  }, [])

  return loaded
}
