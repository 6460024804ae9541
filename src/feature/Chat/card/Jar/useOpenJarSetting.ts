import { navigate } from '@/core/navigation/navigationRef'
import { useCommonFunction } from '@/data/shared/useCommonFunction'

export type JarSetting = 'JARS_BUDGETING_MANAGEMENT' | 'INCOME_AUTO_SPLIT' | 'LOW_BUDGET_WARNING'

/**
 * A setting of the jars takes the place of the chat, on a tablet as well, where its amounts would lie under
 * the chat. The way back leads to the chat again.
 */
export function useOpenJarSetting() {
  const { closeChatScreen } = useCommonFunction()
  return (setting: JarSetting) => closeChatScreen(() => navigate(setting, { isChat: true }))
}
