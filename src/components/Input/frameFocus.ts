/** Empty on phones, where tapping a button does not take the focus from a field. */
export const keepFocusProps = {}
export const skipTabProps = {}

export const isFocusInside = (_frame: unknown, _blur: unknown) => false
