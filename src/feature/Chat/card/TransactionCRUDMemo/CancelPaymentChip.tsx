import { endConversation } from '@/chat/act/endConversation'
import { commonParams } from '@/chat/reply/messageResponse'
import { useTranslate } from '@/core/translation/useTranslate'
import { CardChip } from '@/feature/Chat/card/CardChip'
import type { CardThread } from '@/feature/Chat/card/CardProps'
import { useComposerLock } from '@/feature/Chat/card/useComposerLock'
import { ChipRow } from './ChipRow'

/**
 * A chip that cancels a payment before it is recorded. The user cannot type a message in the
 * meantime.
 */
export function CancelPaymentChip({ thread }: { thread: CardThread }) {
  const { t } = useTranslate()
  useComposerLock(true)

  const cancel = () => {
    thread.onSend(t('button.cancel'), { isDoneByCard: true })
    thread.setMessages([{ ...commonParams(), text: 'messagesReply.cancelAddExpense' }])
    endConversation(thread.chatHistoryId ?? '')
  }

  return (
    <ChipRow>
      <CardChip label="button.cancel" textType="caption" onPress={cancel} />
    </ChipRow>
  )
}
