import { NavigationContext } from '@react-navigation/native'
import { createContext, use } from 'react'

/** Creates a stack of back button handlers. The latest handler that returns true handles the press. */
export function createBackHandlers() {
  const handlers: (() => boolean)[] = []
  return {
    add(handler: () => boolean) {
      handlers.push(handler)
      return () => void handlers.splice(handlers.indexOf(handler), 1)
    },
    /** Runs the handlers. Returns whether one of them has handled the press. */
    press: () => handlers.findLast((handler) => handler()) !== undefined,
  }
}

type BackHandlers = ReturnType<typeof createBackHandlers>

/**
 * The handlers of open modals, which run before those of the screens. Only used on the web: phones notify
 * modals themselves.
 */
export const modalBackHandlers = createBackHandlers()

/** The back button handlers of the surrounding modal. */
export const ModalBackHandlersContext = createContext<BackHandlers | undefined>(undefined)

/**
 * Returns a function that tells whether the component is in the focused screen or in a modal. Screens below it
 * stay mounted, for example with an open keypad, and must not handle the back button.
 */
export function useCanHandleBack() {
  const screen = use(NavigationContext)
  const modal = use(ModalBackHandlersContext)
  return () => modal !== undefined || !screen || screen.isFocused()
}
