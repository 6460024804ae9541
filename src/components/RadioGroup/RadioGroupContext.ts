import { createContext } from 'react'

/** Whether a group around a radio leads the keyboard to it. */
export const RadioGroupContext = createContext(false)
