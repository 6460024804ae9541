import { Platform } from 'react-native'

export interface LogEntry {
  /** Where it happened: "hook.operation", or the function alone. */
  funcName: string
  text: unknown
  type?: 'log' | 'warn'
}

/** The one way to the console. Never hand it a token, a password or a user's own words. */
export function LoggerService({ funcName, text, type = 'log' }: LogEntry) {
  const platform = Platform.OS.toUpperCase()
  // biome-ignore lint/suspicious/noConsole: every other module logs through here
  console[type](`${text} at ${funcName} function on ${platform} platform`)
}
