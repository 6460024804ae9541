/** Phones and tablets are moved by a finger. */
export const hasMouse = () => false
