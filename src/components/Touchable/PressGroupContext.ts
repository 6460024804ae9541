import { createContext } from 'react'

/**
 * Groups controls that users press quickly one after the other, such as the keys of a keypad. Two quick
 * presses in the same group do not count as a double tap.
 */
export const PressGroupContext = createContext<unknown>(undefined)
