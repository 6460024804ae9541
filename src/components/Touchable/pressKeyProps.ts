/** Not needed on phones, where the system handles the keys of the focused control. */
export const pressKeyProps = {}
