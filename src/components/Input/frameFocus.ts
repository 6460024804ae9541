/** Not needed on phones: tapping a button does not blur a field, and there is no Tab key. */
export const keepFocusProps = {}
export const skipTabProps = {}

export const isFocusInside = (_frame: unknown, _blur: unknown) => false
