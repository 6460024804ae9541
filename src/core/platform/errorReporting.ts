import * as Sentry from '@sentry/react-native'
import type { ComponentType } from 'react'
import { getConfigValue } from './buildConfig'

const dsn = getConfigValue('SENTRY_DSN')

export function startErrorReporting() {
  if (!dsn) return
  Sentry.init({ dsn, environment: getConfigValue('ENV'), tracesSampleRate: 1 })
}

/** For a failure that the app has caught itself, and that is a fault all the same. */
export function reportCrash(error: unknown) {
  if (dsn) Sentry.captureException(error)
}

/** Adds what led to a failure, such as the last touches, to its report. */
export function withErrorReporting<Props extends Record<string, unknown>>(
  Root: ComponentType<Props>,
): ComponentType<Props> {
  return dsn ? Sentry.wrap(Root) : Root
}
