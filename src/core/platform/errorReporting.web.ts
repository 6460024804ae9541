import type { ComponentType } from 'react'
import { getConfigValue } from './buildConfig'

const dsn = getConfigValue('SENTRY_DSN')

/** Loaded beside the app, not before it: it is as large as a good part of the page. */
const loadSentry = () => import('@sentry/react-native')

export async function startErrorReporting() {
  if (!dsn) return
  const Sentry = await loadSentry()
  Sentry.init({ dsn, environment: getConfigValue('ENV'), tracesSampleRate: 1 })
}

/** For a failure that the app has caught itself, and that is a fault all the same. */
export async function reportCrash(error: unknown) {
  if (!dsn) return
  const Sentry = await loadSentry()
  Sentry.captureException(error)
}

export function withErrorReporting<Props>(Root: ComponentType<Props>): ComponentType<Props> {
  return Root
}
