import { useRouteParams } from '@/core/navigation/useRouteParams'
import { ChatModule } from './ChatModule'

/** A screen of the chat's stack: the main chat or, opened with its first message, a thread. */
export function ChatScreen() {
  const params = useRouteParams<'MAIN_CHAT' | 'THREAD_CHAT'>()
  return <ChatModule {...params} />
}
