import { navigate } from '@/core/navigation/navigationRef'
import { useCommonFunction } from '@/data/shared/useCommonFunction'

export type JarSetting = 'JARS_BUDGETING_MANAGEMENT' | 'INCOME_AUTO_SPLIT' | 'LOW_BUDGET_WARNING'

/**
 * Opens a screen in the place of the chat, on a tablet as well: what is to be changed there would lie under
 * the chat. The way back leads to the chat again.
 */
export function useReplaceChat() {
  const { closeChatScreen, delay } = useCommonFunction()

  /** For the milliseconds of `wait` the chat is seen to leave. */
  return (screen: JarSetting | 'PROFILE_SHARING', wait = 0) =>
    closeChatScreen(() => delay(() => navigate(screen, { isChat: true }), wait))
}
