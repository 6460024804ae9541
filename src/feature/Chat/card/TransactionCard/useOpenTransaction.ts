import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useCommonFunction } from '@/data/shared/useCommonFunction'

/** Returns a function that closes the chat and opens a transaction. The back button reopens the chat. */
export function useOpenTransaction() {
  const { closeChatScreen } = useCommonFunction()
  return (id: string) =>
    closeChatScreen(() => navigate(MAIN_BOTTOM_TAB_ROUTE.TRANSACTION_DETAIL, { id, isChat: true }))
}
