import type { ComponentType } from 'react'
import { getConfigValue } from './buildConfig'

const dsn = getConfigValue('SENTRY_DSN')

/** The reports' library is as large as a good part of the page, which has the connection for itself first. */
const HEAD_START = 10_000

/** Until it is there we listen for faults ourselves. The first one brings it at once. */
const listening = new AbortController()

async function loadSentry() {
  const Sentry = await import('@sentry/react-native')
  if (!listening.signal.aborted) {
    Sentry.init({ dsn, environment: getConfigValue('ENV'), tracesSampleRate: 1 })
    listening.abort()
  }
  return Sentry
}

export function startErrorReporting() {
  if (!dsn) return
  const { signal } = listening
  addEventListener('error', ({ error }) => reportCrash(error), { signal })
  addEventListener('unhandledrejection', ({ reason }) => reportCrash(reason), { signal })
  setTimeout(() => loadSentry().catch(() => undefined), HEAD_START)
}

/** For a failure that the app has caught itself, and that is a fault all the same. */
export async function reportCrash(error: unknown) {
  // A page tells of some things that are no errors, such as a size that it has yet to settle.
  if (!dsn || !error) return
  try {
    const Sentry = await loadSentry()
    Sentry.captureException(error)
  } catch {
    // Without a connection there is nobody to tell.
  }
}

export function withErrorReporting<Props>(Root: ComponentType<Props>): ComponentType<Props> {
  return Root
}
