import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { lookOf } from '@/feature/Chat/card/cards'
import { senderNameOf } from './messageRules'
import { useMessageText } from './useMessageText'

/** What somebody hears who does not see a message: its text, and what its card shows. */
export function useSpokenText() {
  const { t, tText } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const { textOf } = useMessageText()
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const profileType = useAppSelector(getSelectedAccountProfile)?.profileType
  // In full: "31,29Tr" is no word.
  const write = (value: number, currencyCode?: string) =>
    formatCurrencyIncludeUnitAndSymbol({ value, currencyCode, formatQuery: '0,0[.]00' })

  const listener = { userId, profileType, t, tText, write }

  /** Nothing of what was kept damaged, which is not drawn either. */
  function cardOf(message: ChatMessage) {
    try {
      return lookOf(message)?.say?.(message, listener) ?? []
    } catch {
      return []
    }
  }

  return (message: ChatMessage): string => {
    const text = textOf(message)
    const texts = [text && `${senderNameOf(message)} ${text}`, ...cardOf(message)]
    return `${message.user.name}: ${texts
      .map((one) => one?.trim())
      .filter(Boolean)
      .join('. ')}`
  }
}
