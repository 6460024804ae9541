/** On a phone a press beside a field does not take its focus, and no key moves it. */
export const keepFocus = {}
export const leftOutByTab = {}

export const staysInside = (_frame: unknown, _blur: unknown) => false
