import type { ComponentType } from 'react'
import { getConfigValue } from './buildConfig'

/** Loaded beside the app, not before it: it is as large as a good part of the page. */
export async function startErrorReporting() {
  const dsn = getConfigValue('SENTRY_DSN')
  if (!dsn) return
  const Sentry = await import('@sentry/react-native')
  Sentry.init({ dsn, environment: getConfigValue('ENV'), tracesSampleRate: 1 })
}

export function withErrorReporting<Props>(Root: ComponentType<Props>): ComponentType<Props> {
  return Root
}
