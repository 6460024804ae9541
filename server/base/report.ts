import { isPast } from './time.ts'

/** Logs an event to the terminal. Does nothing while sample data is being created. */
export function report(event: string): void {
  if (!isPast()) console.log(event)
}
