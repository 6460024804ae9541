import { act, waitFor } from '@testing-library/react-native'
import { noteDeletion } from '@/chat/reply/noteTransaction'
import { editReply } from '@/chat/reply/transactionNotes'
import { trialUserId } from '@/core/constants'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { Database } from '@/core/database/Database'
import { realmConfig } from '@/core/database/realmConfig'
import { openStorage } from '@/core/database/storage'
import { navigate } from '@/core/navigation/navigationRef'
import { getMessages } from '@/core/store/selectors/caching'
import { getUnsent } from '@/core/store/selectors/outbox'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { deleteAllMessages } from '@/core/store/slices/caching'
import { disableChatInput, updateThreadSummary } from '@/core/store/slices/chat'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { chat } from '@/test/openChat'
import { sampleProfile } from '@/test/samples'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')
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
  await chat.expectTexts('ADD_INCOME', 'ADD_INCOME', 'coffee 30k; salary 5tr')
  const [said] = getMessages(store.getState())
  expect(said).toMatchObject({
    threadMessageCount: 3,
    processedTransactions: [
      { type: 'EXPENSE', amount: 30_000 },
      { type: 'INCOME', amount: 5_000_000 },
    ],
  })

  await chat.goBack()
  expect(chat.texts).toEqual(['coffee 30k; salary 5tr', 'messagesReply.initMessage'])
  expect(chat.now.focusMessageId).toBe(said?._id)
})

test('two messages at once are both recorded, and the way back leads to the main chat', async () => {
  await chat.open()
  await act(async () => {
    chat.now.getMessageFromActions('coffee 30k')
    chat.now.getMessageFromActions('tea 20k')
  })
  await chat.expectTexts('ADD_INCOME', 'tea 20k')
  await chat.goBack()
  expect(chat.texts).toEqual(['tea 20k', 'coffee 30k', 'messagesReply.initMessage'])
  const recorded = getMessages(store.getState()).map((said) => said.processedTransactions?.length)
  expect(recorded.slice(0, 2)).toEqual([1, 1])
})

test('a conversation goes on in its thread, whatever is said elsewhere meanwhile', async () => {
  await chat.open()
  await chat.say('list expenses')
  await chat.expectTexts('chat.periodShow', 'list expenses')
  const [expenses] = getMessages(store.getState())
  await chat.goBack()
  await chat.say('coffee 30k')
  await chat.expectTexts('ADD_INCOME', 'coffee 30k')
  await chat.goBack()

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
  expect(getUnsent(store.getState())).toEqual([])
  expect(getMessages(store.getState())).toMatchObject([
    { text: 'coffee 30k', processedTransactions: [{ amount: 30_000 }] },
    { text: 'messagesReply.initMessage' },
  ])
})

/** The app is closed as soon as the device has kept so many records: no later write begins or answers. */
function closeAfter(writes: number) {
  const { write } = Database.prototype
  let left = writes
  return jest.spyOn(Database.prototype, 'write').mockImplementation(async function (
    this: Database,
    run,
  ) {
    const result = left > 0 && (await write.call(this, run))
    left -= 1
    return left > 0 ? result : new Promise(() => {})
  })
}

async function readLedger(accountProfileId: string) {
  const realm = await Database.open(realmConfig, openStorage)
  const kept = realm.all(TransactionsCollection)
  await realm.close()
  return kept.filter((transaction) => transaction.accountProfileId === accountProfileId)
}

test.each([0, 1, 2])(
  'closed with %i of two payments written, a message sent again records each once',
  async (written) => {
    const profile = { ...home, _id: `closed after ${written}` }
    store.dispatch(setAccountProfiles([profile]))
    store.dispatch(setSelectedAccountProfileId(profile._id))
    await chat.open()
    const writes = closeAfter(written)
    await chat.say('tea 10k; cake 20k')
    await waitFor(() => expect(writes).toHaveBeenCalledTimes(Math.max(written, 1)))
    await chat.restart()
    writes.mockRestore()
    expect(await readLedger(profile._id)).toHaveLength(written)

    await chat.open()
    const [said] = getUnsent(store.getState())
    if (said) await act(async () => chat.now.sendAgain(said.message))
    await chat.expectTexts('ADD_INCOME', 'ADD_INCOME', 'tea 10k; cake 20k')
    await chat.restart()
    expect(getUnsent(store.getState())).toEqual([])
    expect(await readLedger(profile._id)).toMatchObject([{ amount: 10_000 }, { amount: 20_000 }])
  },
)

test('an answer that was given as the app closed still answers its question', async () => {
  await chat.open()
  await chat.say('list expenses')
  await chat.expectTexts('chat.periodShow', 'list expenses')
  await chat.sayAtTheEnd('this-month')
  await chat.restart()

  await chat.open()
  const [question] = getMessages(store.getState())
  if (question) await chat.openThread(question)
  const [said] = getUnsent(store.getState())
  if (said) await act(async () => chat.now.sendAgain(said.message))
  await chat.expectTexts('LIST_EXPENSE', 'this-month', 'chat.periodShow', 'list expenses')
})

test('what was said right before another profile was chosen waits in its own, and so does its thread', async () => {
  const abroad = { ...home, _id: 'abroad' }
  store.dispatch(setAccountProfiles([home, abroad]))
  await chat.open()
  await act(async () => chat.now.getMessageFromActions('coffee 30k'))
  await act(async () => store.dispatch(setSelectedAccountProfileId('abroad')))
  await waitFor(() =>
    expect(getUnsent(store.getState())).toMatchObject([{ accountProfileId: 'home' }]),
  )
  expect(chat.texts).not.toContain('coffee 30k')

  await act(async () => store.dispatch(setSelectedAccountProfileId('home')))
  const [said] = getUnsent(store.getState())
  if (said) await act(async () => chat.now.sendAgain(said.message))
  await chat.expectTexts('ADD_INCOME', 'coffee 30k')
  expect(getUnsent(store.getState())).toEqual([])

  await act(async () => store.dispatch(setSelectedAccountProfileId('abroad')))
  expect(chat.texts).toEqual(['messagesReply.initMessage'])
})

test('a thread has no title of another profile', async () => {
  store.dispatch(setAccountProfiles([home, { ...home, _id: 'abroad' }]))
  await chat.open()
  await chat.say('help')
  await act(async () => store.dispatch(updateThreadSummary('Somebody asked for help')))
  await chat.show(false)
  await act(async () => store.dispatch(setSelectedAccountProfileId('abroad')))
  await chat.show(true)
  const [greeting] = chat.now.messages
  if (greeting) await chat.openThread(greeting)
  expect(chat.now.threadSummary).toBe('')
})

test('a card that holds the composer does so in its own thread only', async () => {
  await chat.open()
  await chat.say('help')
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
  const dearer = editReply('category', coffee, { ...coffee, category: 'play' })
  await act(async () =>
    chat.now.handleDisableTransaction({ transactionId: coffee._id, editedMessage: [dearer] }),
  )
  expect(chat.now.messages).toMatchObject([
    { type: 'EDIT_TRANSACTION', payload: { newValue: [{ category: 'play' }] } },
    { type: 'ADD_INCOME', payload: { newValue: [{ isDisabled: true }] } },
    { text: 'coffee 30k' },
  ])
  expect(getMessages(store.getState())[0]).toMatchObject({
    processedTransactions: [{ category: 'play' }],
  })
})

const TEAS = Array.from({ length: 21 }, (_, index) => `tea ${index + 1}`).join('; ')

test.each([
  [['lunch 54'], 'wait 45', ['45']],
  [['lunch 54'], 'wait 45', ['today', 'lunch 45']],
  [['lunch 54'], 'lunch was 45 not 54', ['today', 'lunch 45']],
  [['phở 54k'], 'à nhầm 45k', ['phở 45k']],
  [['coffee 4'], 'i logged coffee 4 twice, remove one', ['coffee 4']],
  [['taxi 18'], 'delete taxi 18', ['taxi 18']],
  [['taxi 18'], 'delete taxi 18', ['what', 'bus 3', 'the taxi']],
  [
    ['health insurance 46.50', TEAS],
    'delete a payment',
    ['all-the-time', 'health insurance 46.50'],
  ],
])(
  'after %p and "%s" nothing is recorded by %p, which opens the first',
  async (paid, wish, said) => {
    jest.mocked(navigate).mockClear()
    const count = (await readLedger('home')).length
    await chat.open()
    for (const text of paid) {
      await chat.say(text)
      await waitFor(() => expect(chat.texts).toContain('ADD_INCOME'))
      await chat.goBack()
    }
    const first = getMessages(store.getState())[paid.length - 1]?.processedTransactions?.[0]
    const recorded = (await readLedger('home')).length
    expect(recorded).toBeGreaterThan(count)

    await chat.say(wish)
    await waitFor(() => expect(chat.texts[0]).toBe('chat.periodEdit'))
    for (const text of said) {
      await chat.say(text)
      await act(() => jest.runOnlyPendingTimersAsync())
      await waitFor(() => expect(chat.now.isTyping).toBe(false))
    }
    expect(jest.mocked(navigate).mock.calls).toEqual([
      [expect.anything(), { id: first?._id, isChat: true }],
    ])
    expect(await readLedger('home')).toHaveLength(recorded)
  },
)

test('once the transaction is deleted, or nothing is to be, a payment is recorded again', async () => {
  await chat.open()
  await chat.say('taxi 18')
  await waitFor(() => expect(chat.texts).toContain('ADD_INCOME'))
  await chat.goBack()
  const [taxi] = getMessages(store.getState())[0]?.processedTransactions ?? []
  await chat.say('delete taxi 18')
  await waitFor(() => expect(chat.texts[0]).toBe('chat.periodEdit'))
  await act(async () => {
    if (taxi) noteDeletion(taxi)
    jest.advanceTimersByTime(1000)
  })
  await chat.say('taxi 18')
  await waitFor(() => expect(chat.texts[0]).toBe('ADD_INCOME'))

  await chat.say('delete taxi 18')
  await waitFor(() => expect(chat.texts[0]).toBe('chat.periodEdit'))
  await chat.say('never mind')
  await waitFor(() => expect(chat.texts[0]).toBe('messagesReply.nothingChanged'))
  await chat.say('taxi 18')
  await waitFor(() => expect(chat.texts[0]).toBe('ADD_INCOME'))
})
