import type { ComponentType } from 'react'
import { getConfigValue } from './buildConfig'

const dsn = getConfigValue('SENTRY_DSN')

/**
 * The delay in milliseconds before the large error reporting library is loaded, so that it does not slow down the
 * start.
 */
const LOAD_DELAY = 10_000

/** Removes our own error listeners when the library takes over. Until then, an error loads the library immediately. */
const earlyListeners = new AbortController()

async function loadSentry() {
  const Sentry = await import('@sentry/react-native')
  if (!earlyListeners.signal.aborted) {
    Sentry.init({ dsn, environment: getConfigValue('ENV'), tracesSampleRate: 1 })
    earlyListeners.abort()
  }
  return Sentry
}

export function startErrorReporting() {
  if (!dsn) return
  const { signal } = earlyListeners
  addEventListener('error', ({ error }) => reportCrash(error), { signal })
  addEventListener('unhandledrejection', ({ reason }) => reportCrash(reason), { signal })
  setTimeout(() => loadSentry().catch(() => undefined), LOAD_DELAY)
}

/** Reports an error that the app has caught but that is still a bug. */
export async function reportCrash(error: unknown) {
  // Some "error" events have no error object, such as the harmless warnings of ResizeObserver.
  if (!dsn || !error) return
  try {
    const Sentry = await loadSentry()
    Sentry.captureException(error)
  } catch {
    // The library cannot be loaded without a connection.
  }
}

export function withErrorReporting<Props>(Root: ComponentType<Props>): ComponentType<Props> {
  return Root
}
