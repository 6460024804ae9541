/** Empty on phones, where the system handles the keyboard. */
export const pressKeyProps = {}
