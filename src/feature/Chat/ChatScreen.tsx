import { useRouteParams } from '@/core/navigation/useRouteParams'
import { ChatModule } from './ChatModule'

/** The screen for both chat routes: the main chat, which has no params, and a thread. */
export function ChatScreen() {
  const params = useRouteParams<'MAIN_CHAT' | 'THREAD_CHAT'>()
  return <ChatModule {...params} />
}
