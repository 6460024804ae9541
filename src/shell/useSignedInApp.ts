import { useEffect, useState } from 'react'
import { createLazyPart } from '@/core/utils/createLazyPart'

/** The part of the app that only signed-in users need. Browsers download it as a separate file. */
const signedInApp = createLazyPart('signedInApp', () => import('./signedInApp'))

export const loadSignedInApp = signedInApp.load

/** Returns the signed-in part of the app, or undefined until it is loaded. */
export function useSignedInApp() {
  const [part, setPart] = useState(signedInApp.find)

  useEffect(() => {
    loadSignedInApp().then(setPart)
  }, [])

  return part
}
