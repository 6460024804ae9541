/*
 * Plays whole conversations of a guest through the chat and checks both what the screen shows and
 * what the store keeps. Each test opens the chat with the shared `chat` helper, says something and
 * compares `chat.texts` or `chat.now` with the cached messages and the outbox. The store outlives
 * a single test, so the setup puts the user, the profiles and the messages back each time.
 * Messages are listed newest first, so expected texts read from the answer back to the question.
 */
import { act, waitFor } from '@testing-library/react-native'
import { editReply } from '@/chat/reply/transactionNotes'
import { trialUserId } from '@/core/constants/guest'
import { getMessages } from '@/core/store/selectors/caching'
import { getUnsent } from '@/core/store/selectors/outbox'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { deleteAllMessages } from '@/core/store/slices/caching'
import { disableChatInput } from '@/core/store/slices/chat'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { chat } from '@/test/openChat'
import { sampleProfile } from '@/test/samples'

// Jest hoists these mocks above the imports, so the modules imported above already get them.
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')
// Delays pass only when the timers are advanced, which `waitFor` does itself while it polls.
jest.useFakeTimers()

const home = sampleProfile('home', {
  profileType: 'PERSONAL',
  members: [{ userId: trialUserId }],
})

beforeEach(() => {
  store.dispatch(updateUserInfo({ _id: trialUserId, profile: { name: 'An' } }))
  store.dispatch(setAccountProfiles([home]))
  store.dispatch(setSelectedAccountProfileId('home'))
  store.dispatch(deleteAllMessages())
})

test('what a guest says is recorded in a thread of its own, with a card for each payment', async () => {
  await chat.open()
  expect(chat.texts).toEqual(['messagesReply.initMessage'])

  await chat.say('coffee 30k; salary 5tr')
  // Both cards have the type ADD_INCOME, even the one for the coffee. Only `processedTransactions`
  // tells expense from income: "30k" becomes 30,000 and "5tr" becomes 5,000,000.
  await chat.expectTexts('ADD_INCOME', 'ADD_INCOME', 'coffee 30k; salary 5tr')
  const [said] = getMessages(store.getState())
  // Three messages: what was said and its two cards.
  expect(said).toMatchObject({
    threadMessageCount: 3,
    processedTransactions: [
      { type: 'EXPENSE', amount: 30_000 },
      { type: 'INCOME', amount: 5_000_000 },
    ],
  })

  await chat.goBack()
  // The main chat shows a thread by its first message only, so the cards are gone from the list.
  expect(chat.texts).toEqual(['coffee 30k; salary 5tr', 'messagesReply.initMessage'])
  expect(chat.now.focusMessageId).toBe(said?._id)
})

test('a conversation goes on in its thread, whatever is said elsewhere meanwhile', async () => {
  await chat.open()
  await chat.say('list expenses')
  await chat.expectTexts('chat.periodShow', 'list expenses')
  // Kept now, because the next thing said in the main chat takes the first place.
  const [expenses] = getMessages(store.getState())
  await chat.goBack()
  await chat.say('coffee 30k')
  await chat.expectTexts('ADD_INCOME', 'coffee 30k')
  await chat.goBack()

  // "this-month" makes sense only as the answer to the question about the period, so this fails if
  // the coffee thread has replaced that context.
  if (expenses) await chat.openThread(expenses)
  await chat.say('this-month')
  await chat.expectTexts('LIST_EXPENSE', 'this-month', 'chat.periodShow', 'list expenses')
})

test('what was said as the app closed can be sent again, and is recorded once', async () => {
  await chat.open()
  await chat.sayAtTheEnd('coffee 30k')
  await chat.restart()
  const [said] = getUnsent(store.getState())
  expect(said?.message.text).toBe('coffee 30k')

  await chat.open()
  if (said) await act(async () => chat.now.sendAgain(said.message))
  await chat.expectTexts('ADD_INCOME', 'coffee 30k')
  await chat.restart()
  // The second restart shows that the result was kept. `toMatchObject` also compares the length of
  // arrays, so a second message or a second payment of 30,000 would fail here.
  expect(getUnsent(store.getState())).toEqual([])
  expect(getMessages(store.getState())).toMatchObject([
    { text: 'coffee 30k', processedTransactions: [{ amount: 30_000 }] },
    { text: 'messagesReply.initMessage' },
  ])
})

test('an answer that was given as the app closed still answers its question', async () => {
  await chat.open()
  await chat.say('list expenses')
  await chat.expectTexts('chat.periodShow', 'list expenses')
  await chat.sayAtTheEnd('this-month')
  await chat.restart()

  await chat.open()
  const [question] = getMessages(store.getState())
  if (question) await chat.openThread(question)
  // The answer is still in the outbox, not in the thread. It is sent again with its thread open,
  // so that it meets the question there.
  const [said] = getUnsent(store.getState())
  if (said) await act(async () => chat.now.sendAgain(said.message))
  await chat.expectTexts('LIST_EXPENSE', 'this-month', 'chat.periodShow', 'list expenses')
})

test('what was said right before another profile was chosen waits in its own', async () => {
  const abroad = { ...home, _id: 'abroad' }
  store.dispatch(setAccountProfiles([home, abroad]))
  await chat.open()
  // Nothing waits for the answer here, so the profile changes while the message is still pending.
  await act(async () => chat.now.getMessageFromActions('coffee 30k'))
  await act(async () => store.dispatch(setSelectedAccountProfileId('abroad')))
  await waitFor(() =>
    expect(getUnsent(store.getState())).toMatchObject([{ accountProfileId: 'home' }]),
  )
  // The entry keeps the id of the profile it was said in, and the other profile does not show it.
  expect(chat.texts).not.toContain('coffee 30k')

  await act(async () => store.dispatch(setSelectedAccountProfileId('home')))
  const [said] = getUnsent(store.getState())
  if (said) await act(async () => chat.now.sendAgain(said.message))
  await chat.expectTexts('ADD_INCOME', 'coffee 30k')
  expect(getUnsent(store.getState())).toEqual([])
})

test('a card that holds the composer does so in its own thread only', async () => {
  await chat.open()
  await chat.say('help')
  // The flag is set in the store, not in the thread, so leaving the thread has to release the
  // composer.
  await act(async () => store.dispatch(disableChatInput(true)))
  await chat.goBack()
  expect(chat.now.isDisableChatInput).toBe(false)
})

test('a card that was acted on offers nothing any more: one goes on from the new one', async () => {
  await chat.open()
  await chat.say('coffee 30k')
  await chat.expectTexts('ADD_INCOME', 'coffee 30k')
  const [coffee] = getMessages(store.getState())[0]?.processedTransactions ?? []
  if (!coffee) throw new Error('Nothing was recorded')
  // Differs from the recorded payment in its category alone, and keeps the same id.
  const dearer = editReply('category', coffee, { ...coffee, category: 'play' })
  await act(async () =>
    chat.now.handleDisableTransaction({ transactionId: coffee._id, editedMessage: [dearer] }),
  )
  expect(chat.now.messages).toMatchObject([
    { type: 'EDIT_TRANSACTION', payload: { newValue: [{ category: 'play' }] } },
    { type: 'ADD_INCOME', payload: { newValue: [{ isDisabled: true }] } },
    { text: 'coffee 30k' },
  ])
  // The payment recorded with the message is replaced, not joined by a second one.
  expect(getMessages(store.getState())[0]).toMatchObject({
    processedTransactions: [{ category: 'play' }],
  })
})
