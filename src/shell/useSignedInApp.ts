import { useEffect, useState } from 'react'
import { LoggerService } from '@/core/utils/logger'

type SignedInApp = typeof import('./signedInApp')

/** A connection that has failed gets this long to come back. */
const PAUSE = 2_000

let signedInApp: SignedInApp | undefined
let loading: Promise<SignedInApp> | undefined

/** Asks until it comes: without it a person gets no further than the sign-in. */
async function load(): Promise<SignedInApp> {
  try {
    signedInApp = await import('./signedInApp')
    return signedInApp
  } catch (error) {
    LoggerService({ funcName: 'loadSignedInApp', text: error })
    await new Promise((resolve) => setTimeout(resolve, PAUSE))
    return load()
  }
}

export function loadSignedInApp() {
  loading ??= load()
  return loading
}

/** What is behind the sign-in, as soon as it is there. */
export function useSignedInApp() {
  const [loaded, setLoaded] = useState(signedInApp)

  useEffect(() => {
    loadSignedInApp().then(setLoaded)
  }, [])

  return loaded
}
