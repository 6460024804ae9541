import { isPast } from './time.ts'

/** Tells the person at the terminal what just happened; the sample data happened long ago. */
export function report(line: string): void {
  if (!isPast()) console.log(line)
}
