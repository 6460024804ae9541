import { useRouteParams } from '@/core/navigation/useRouteParams'
import { ChatModule } from './ChatModule'

/** Renders both routes of the chat. `THREAD_CHAT` has the parameters of its thread. */
export function ChatScreen() {
  const params = useRouteParams<'MAIN_CHAT' | 'THREAD_CHAT'>()
  return <ChatModule {...params} />
}
