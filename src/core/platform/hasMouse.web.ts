const finePointer = matchMedia('(pointer: fine)')

/** On a computer, where the keyboard takes no room. */
export const hasMouse = () => finePointer.matches
