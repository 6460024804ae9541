import { createContext } from 'react'

/** Whether a radio is inside a group that manages the keyboard focus. */
export const RadioGroupContext = createContext(false)
