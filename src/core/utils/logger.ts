import { Platform } from 'react-native'

export interface LogEntry {
  /** The function that logs, such as "useTagAPI.addTag". */
  funcName: string
  text: unknown
  type?: 'log' | 'warn'
}

/** Writes a message to the console. Never pass tokens, passwords or texts that the user wrote. */
export function LoggerService({ funcName, text, type = 'log' }: LogEntry) {
  const platform = Platform.OS.toUpperCase()
  // biome-ignore lint/suspicious/noConsole: all other modules log through this function
  console[type](`${text} at ${funcName} function on ${platform} platform`)
}
