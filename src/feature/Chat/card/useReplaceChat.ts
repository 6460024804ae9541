import { navigate } from '@/core/navigation/navigationRef'
import { useCommonFunction } from '@/data/shared/useCommonFunction'

export type JarSetting = 'JARS_BUDGETING_MANAGEMENT' | 'INCOME_AUTO_SPLIT' | 'LOW_BUDGET_WARNING'

/**
 * Returns a function that closes the chat and opens a screen. This also applies to tablets, where
 * the chat would cover what the user wants to change. The back button reopens the chat.
 */
export function useReplaceChat() {
  const { closeChatScreen, delay } = useCommonFunction()

  /** `wait` delays the screen, in milliseconds, so that the user sees the chat close first. */
  return (screen: JarSetting | 'PROFILE_SHARING', wait = 0) =>
    closeChatScreen(() => delay(() => navigate(screen, { isChat: true }), wait))
}
