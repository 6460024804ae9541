import { createContext } from 'react'

/** Whether a radio button is inside a `RadioGroup` that controls the keyboard focus. */
export const RadioGroupContext = createContext(false)
