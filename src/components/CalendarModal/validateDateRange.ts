/** Checks a selected period. Returns the error message and the fields to mark, or undefined if it is valid. */
export function validateDateRange(startDate: string, endDate: string) {
  if (!startDate && !endDate) {
    return { message: 'toast.calendar.requireDate', isStart: true, isEnd: true } as const
  }
  if (!startDate) {
    return { message: 'toast.calendar.startDateError', isStart: true, isEnd: false } as const
  }
  if (!endDate) {
    return { message: 'toast.calendar.endDateError', isStart: false, isEnd: true } as const
  }
  if (startDate > endDate) {
    return { message: 'toast.calendar.dateError', isStart: true, isEnd: false } as const
  }
  return undefined
}
