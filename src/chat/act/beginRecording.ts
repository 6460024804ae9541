import { markAnswered } from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'

/**
 * From here on a message is not offered to be sent again, whenever the app ends: the server would record it
 * twice. The device knows its payments by their ids.
 */
export async function beginRecording(messageId: string) {
  const { unanswered } = store.getState().outbox
  if (!unanswered.some(({ message }) => message._id === messageId)) return
  store.dispatch(markAnswered(messageId))
  await persistor.flush()
}
