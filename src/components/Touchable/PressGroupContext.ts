import { createContext } from 'react'

/** Groups controls that users press in quick succession. Presses on two of them are not a double tap. */
export const PressGroupContext = createContext<unknown>(undefined)
