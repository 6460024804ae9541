import { createContext } from 'react'

/** Given to controls that are pressed in quick succession, side by side: to a double tap they are one. */
export const OneControl = createContext<unknown>(undefined)
