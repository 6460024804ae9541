/*
 * Shows one chip that calls off a group's payment, and asks for the composer lock while it waits.
 * Pressing the chip sends its label as the user's message, adds the reply, and then ends the
 * conversation.
 */
import { endConversation } from '@/chat/act/endConversation'
import { commonParams } from '@/chat/reply/messageResponse'
import { Chip } from '@/components/Chip/Chip'
import { useTranslate } from '@/core/translation/useTranslate'
import type { CardThread } from '@/feature/Chat/card/CardProps'
import { useComposerLock } from '@/feature/Chat/card/useComposerLock'
import { Chips } from './Chips'

/** A group's payment that has come to no transaction yet: the composer waits until it is cancelled. */
export function CancelStep({ thread }: { thread: CardThread }) {
  const { t } = useTranslate()
  useComposerLock(true)

  const cancel = () => {
    thread.onSend(t('button.cancel'))
    // Holds a translation key, unlike the line above, which sends text already translated.
    thread.setMessages([{ ...commonParams(), text: 'messagesReply.cancelAddExpense' }])
    endConversation(thread.chatHistoryId ?? '')
  }

  return (
    <Chips>
      <Chip label={t('button.cancel')} textType="caption" onPress={cancel} />
    </Chips>
  )
}
