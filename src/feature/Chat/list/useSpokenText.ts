import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { useNamesakes } from '@/core/utils/useNamesakes'
import { getCardDefinition } from '@/feature/Chat/card/getCardDefinition'
import { getSenderName } from './messageRules'
import { useMessageText } from './useMessageText'

/** Joins sentences. Adds a full stop to each sentence that does not end with punctuation. */
const joinSentences = (sentences: readonly string[]) =>
  sentences.reduce((all, next) => `${all}${/[.!?:…]$/.test(all) ? '' : '.'} ${next}`)

/** Returns a function that creates the text that screen readers announce for a message and its card. */
export function useSpokenText() {
  const { t, tText } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const { getText } = useMessageText()
  const { addEmailsToNamesakes } = useNamesakes()
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const profileType = useAppSelector(getSelectedAccountProfile)?.profileType
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  // Screen readers cannot pronounce short forms such as "31,29Tr".
  const formatAmount = (value: number, currencyCode?: string) =>
    formatCurrencyIncludeUnitAndSymbol({ value, currencyCode, formatQuery: '0,0[.]00' })

  const context = { userId, profileType, currency, t, tText, formatAmount }

  /** Returns no texts if the stored message is damaged. Its card is not rendered either. */
  function getCardTexts(message: ChatMessage) {
    try {
      return getCardDefinition(message)?.getSpokenTexts?.(message, context) ?? []
    } catch {
      return []
    }
  }

  return (storedMessage: ChatMessage): string => {
    const message = addEmailsToNamesakes(storedMessage)
    const text = getText(message)
    const texts = [text && `${getSenderName(message)} ${text}`, ...getCardTexts(message)]
    const sentences = texts.flatMap((sentence) => sentence?.trim() || [])
    return `${storedMessage.user.name}: ${sentences.length ? joinSentences(sentences) : ''}`
  }
}
