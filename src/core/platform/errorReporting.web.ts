import type { ComponentType } from 'react'
import { getConfigValue } from './buildConfig'

const dsn = getConfigValue('SENTRY_DSN')

/**
 * The error reporting library is large. It is loaded this many milliseconds after startup, so that it does not
 * delay the first screen.
 */
const LOAD_DELAY = 10_000

/**
 * Removes the app's own error listeners as soon as the library listens for errors. Until then, an error loads
 * the library immediately.
 */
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

/** Sends a caught error to the error reporting service. Use it for errors that indicate a bug. */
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
