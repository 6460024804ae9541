import { useEffect, useState } from 'react'
import { createLazyLoader } from '@/core/utils/createLazyLoader'

/**
 * Everything that only signed-in users need. Browsers download it as a separate file, so that the sign-in
 * screen appears sooner.
 */
const signedInApp = createLazyLoader('signedInApp', () => import('./signedInApp'))

export const loadSignedInApp = signedInApp.load

/** Returns the stacks and overlays for signed-in users, or undefined while they are loading. */
export function useSignedInApp() {
  const [loadedApp, setLoadedApp] = useState(signedInApp.find)

  useEffect(() => {
    loadSignedInApp().then(setLoadedApp)
  }, [])

  return loadedApp
}
