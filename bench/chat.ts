import { createAdditionMessage } from '@/chat/reply/transactionReplies'
import { randomUUID } from '@/core/platform/randomId'
import { configureCustomStore } from '@/core/store/configureCustomStore'
import { persistStore } from '@/core/store/persistStore'
import { getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { sendMessageFreeProfile, sendThreadMessageFreeProfile } from '@/core/store/slices/caching'
import type { ChatMessage } from '@/core/types/chat'
import { createSampleTransaction } from '@/test/samples'
import { measureLongestBlock } from './measureLongestBlock'

const accountProfileId = '65e6f0a1b2c3d4e5f6071829'

async function openStore() {
  const store = configureCustomStore()
  const persistor = persistStore(store)
  await persistor.restored
  store.dispatch(setSelectedAccountProfileId(accountProfileId))

  /** Adds three messages: "coffee 30k", and the same message and the reply in its thread. */
  function recordPayment() {
    const userMessage: ChatMessage = {
      _id: randomUUID(),
      text: 'coffee 30k',
      createdAt: new Date().toISOString(),
      user: { _id: 1, name: 'An', avatar: '' },
    }
    const reply = createAdditionMessage(createSampleTransaction(randomUUID(), { accountProfileId }))
    store.dispatch(sendMessageFreeProfile({ accountProfileId, message: [userMessage] }))
    for (const message of [userMessage, reply]) {
      const threadMessage = { accountProfileId, messageId: userMessage._id, message: [message] }
      store.dispatch(sendThreadMessageFreeProfile(threadMessage))
    }
    // The chat screens read these after each change.
    getMessages(store.getState())
    getThreadMessages(store.getState())
  }
  return { recordPayment, persistor }
}

/** Measures a chat that is stored only on the device. */
export const chat = {
  async fill(messages: number) {
    const { recordPayment, persistor } = await openStore()
    for (let count = 0; count < messages; count += 3) recordPayment()
    await persistor.flush()
  },

  /** Returns the longest times, in milliseconds, in which the page cannot respond to a touch. */
  async measure() {
    let store: Awaited<ReturnType<typeof openStore>> | undefined
    const opening = await measureLongestBlock(async () => {
      store = await openStore()
    })
    const recording = await measureLongestBlock(async () => store?.recordPayment())
    const saving = await measureLongestBlock(async () => store?.persistor.flush())
    return { opening, recording, saving }
  },
}
