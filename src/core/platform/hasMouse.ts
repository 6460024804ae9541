/** Always false, because phones and tablets are used by touch. */
export const hasMouse = () => false
