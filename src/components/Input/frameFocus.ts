/** Not needed on phones: tapping a button does not blur a field, and there is no Tab key. */
export const keepFocus = {}
export const leftOutByTab = {}

export const staysInside = (_frame: unknown, _blur: unknown) => false
