import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { lookOf } from '@/feature/Chat/card/cards'
import { senderNameOf } from './messageRules'
import { useMessageText } from './useMessageText'

/** What ends with a mark of its own gets no other one. */
const join = (sentences: readonly string[]) =>
  sentences.reduce((all, next) => `${all}${/[.!?:…]$/.test(all) ? '' : '.'} ${next}`)

/** What somebody hears who does not see a message: its text, and what its card shows. */
export function useSpokenText() {
  const { t, tText } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const { textOf } = useMessageText()
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const profileType = useAppSelector(getSelectedAccountProfile)?.profileType
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  // In full: "31,29Tr" is no word.
  const write = (value: number, currencyCode?: string) =>
    formatCurrencyIncludeUnitAndSymbol({ value, currencyCode, formatQuery: '0,0[.]00' })

  const listener = { userId, profileType, currency, t, tText, write }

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
    const sentences = texts.flatMap((one) => one?.trim() || [])
    return `${message.user.name}: ${sentences.length ? join(sentences) : ''}`
  }
}
