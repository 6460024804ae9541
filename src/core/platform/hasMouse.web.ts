const finePointer = matchMedia('(pointer: fine)')

/** Whether the device has a mouse or touchpad. Such devices usually have no on-screen keyboard. */
export const hasMouse = () => finePointer.matches
