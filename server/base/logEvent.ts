import { isTimeSimulated } from './time.ts'

/** Logs an event to the terminal. Does nothing while sample data is being created. */
export function logEvent(event: string): void {
  if (!isTimeSimulated()) console.log(event)
}
