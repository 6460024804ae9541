import { NavigationContext } from '@react-navigation/native'
import { createContext, use } from 'react'

/**
 * Creates a stack of back button handlers. A press runs them from the newest to the oldest, until one returns
 * true.
 */
export function createBackHandlers() {
  const handlers: (() => boolean)[] = []
  return {
    add(handler: () => boolean) {
      handlers.push(handler)
      return () => void handlers.splice(handlers.indexOf(handler), 1)
    },
    /** Runs the handlers, and returns whether one of them has handled the press. */
    press: () => handlers.findLast((handler) => handler()) !== undefined,
  }
}

type BackHandlers = ReturnType<typeof createBackHandlers>

/**
 * The back button handlers of open modals, which run before those of the screens. Only browsers need them,
 * because phones notify modals directly.
 */
export const modalBackHandlers = createBackHandlers()

/** The back button handlers of the surrounding modal. Undefined outside a modal. */
export const ModalBackHandlersContext = createContext<BackHandlers | undefined>(undefined)

/**
 * Returns a function that checks whether the component may handle the back button. It may if it is in the
 * focused screen or in a modal. Other screens stay mounted, for example with an open keypad, but must ignore
 * the button.
 */
export function useCanHandleBack() {
  const screen = use(NavigationContext)
  const modal = use(ModalBackHandlersContext)
  return () => modal !== undefined || !screen || screen.isFocused()
}
