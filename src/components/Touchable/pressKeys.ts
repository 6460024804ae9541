/** A phone's keys press whatever is focused by themselves. */
export const pressKeys = {}
