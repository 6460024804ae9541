import { additionNote } from '@/chat/reply/transactionNotes'
import { randomUUID } from '@/core/platform/randomId'
import { configureCustomStore } from '@/core/store/configureCustomStore'
import { persistStore } from '@/core/store/persistStore'
import { getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { sendMessageFreeProfile, sendThreadMessageFreeProfile } from '@/core/store/slices/caching'
import type { ChatMessage } from '@/core/types/chat'
import { sampleTransaction } from '@/test/samples'
import { longestBlock } from './longestBlock'

const accountProfileId = '65e6f0a1b2c3d4e5f6071829'

async function openStore() {
  const store = configureCustomStore()
  const persistor = persistStore(store)
  await persistor.restored
  store.dispatch(setSelectedAccountProfileId(accountProfileId))

  /** "coffee 30k", its thread and the answer there: three messages. */
  function record() {
    const said: ChatMessage = {
      _id: randomUUID(),
      text: 'coffee 30k',
      createdAt: new Date().toISOString(),
      user: { _id: 1, name: 'An', avatar: '' },
    }
    const answer = additionNote(sampleTransaction(randomUUID(), { accountProfileId }))
    store.dispatch(sendMessageFreeProfile({ accountProfileId, message: [said] }))
    for (const message of [said, answer]) {
      const reply = { accountProfileId, messageId: said._id, message: [message] }
      store.dispatch(sendThreadMessageFreeProfile(reply))
    }
    // What the chat's screens read after each change.
    getMessages(store.getState())
    getThreadMessages(store.getState())
  }
  return { record, persistor }
}

/** A profile whose chat lies on the device. */
export const chat = {
  async fill(messages: number) {
    const { record, persistor } = await openStore()
    for (let count = 0; count < messages; count += 3) record()
    await persistor.flush()
  },

  /** The longest times, in milliseconds, for which a page with that chat could not answer a touch. */
  async measure() {
    let store: Awaited<ReturnType<typeof openStore>> | undefined
    const opening = await longestBlock(async () => {
      store = await openStore()
    })
    const recording = await longestBlock(async () => store?.record())
    const saving = await longestBlock(async () => store?.persistor.flush())
    return { opening, recording, saving }
  },
}
