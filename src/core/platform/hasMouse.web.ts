const finePointer = matchMedia('(pointer: fine)')

/** Whether the device has a mouse or touchpad. It is then a computer, which has no on-screen keyboard. */
export const hasMouse = () => finePointer.matches
