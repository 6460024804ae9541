import { Main } from './Main'
import { Thread } from './Thread'

/** The headers of the chat: `Main` for the main chat, and `Thread` for a thread. */
export const Header = { Main, Thread } as const
