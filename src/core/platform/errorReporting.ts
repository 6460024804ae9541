import * as Sentry from '@sentry/react-native'
import type { ComponentType } from 'react'
import { getConfigValue } from './buildConfig'

const dsn = getConfigValue('SENTRY_DSN')

export function startErrorReporting() {
  if (!dsn) return
  Sentry.init({ dsn, environment: getConfigValue('ENV'), tracesSampleRate: 1 })
}

/** Sends a caught error to the error reporting service. Use it for errors that indicate a bug. */
export function reportCrash(error: unknown) {
  if (dsn) Sentry.captureException(error)
}

/** Wraps the root component, so that error reports include what the user did before. */
export function withErrorReporting<Props extends Record<string, unknown>>(
  Root: ComponentType<Props>,
): ComponentType<Props> {
  return dsn ? Sentry.wrap(Root) : Root
}
