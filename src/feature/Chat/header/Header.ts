import { Main } from './Main'
import { Thread } from './Thread'

/** The top of a chat screen: `Main` above the main chat, `Thread` above a thread. */
export const Header = { Main, Thread } as const
