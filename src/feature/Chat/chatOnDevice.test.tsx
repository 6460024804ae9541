import { act, waitFor } from '@testing-library/react-native'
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

test('records the payments of a guest in a thread, with a card for each one', async () => {
  await chat.open()
  expect(chat.texts).toEqual(['messagesReply.initMessage'])

  await chat.say('coffee 30k; salary 5tr')
  await chat.expectTexts('ADD_INCOME', 'ADD_INCOME', 'coffee 30k; salary 5tr')
  const [message] = getMessages(store.getState())
  expect(message).toMatchObject({
    threadMessageCount: 3,
    processedTransactions: [
      { type: 'EXPENSE', amount: 30_000 },
      { type: 'INCOME', amount: 5_000_000 },
    ],
  })

  await chat.goBack()
  expect(chat.texts).toEqual(['coffee 30k; salary 5tr', 'messagesReply.initMessage'])
  expect(chat.now.focusMessageId).toBe(message?._id)
})

test('records two messages that follow each other quickly, and goes back to the main chat', async () => {
  await chat.open()
  await act(async () => {
    chat.now.getMessageFromActions('coffee 30k')
    chat.now.getMessageFromActions('tea 20k')
  })
  await chat.expectTexts('ADD_INCOME', 'tea 20k')
  await chat.goBack()
  expect(chat.texts).toEqual(['tea 20k', 'coffee 30k', 'messagesReply.initMessage'])
  const recorded = getMessages(store.getState()).map(
    (message) => message.processedTransactions?.length,
  )
  expect(recorded.slice(0, 2)).toEqual([1, 1])
})

test('continues a conversation in its thread after a message in the main chat', async () => {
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

test('records a message once if the app closed before it was processed and the user sends it again', async () => {
  await chat.open()
  await chat.sayAtTheEnd('coffee 30k')
  await chat.restart()
  const [failedMessage] = getUnsent(store.getState())
  expect(failedMessage?.message.text).toBe('coffee 30k')

  await chat.open()
  if (failedMessage) await act(async () => chat.now.sendAgain(failedMessage.message))
  await chat.expectTexts('ADD_INCOME', 'coffee 30k')
  await chat.restart()
  expect(getUnsent(store.getState())).toEqual([])
  expect(getMessages(store.getState())).toMatchObject([
    { text: 'coffee 30k', processedTransactions: [{ amount: 30_000 }] },
    { text: 'messagesReply.initMessage' },
  ])
})

/**
 * Simulates that the app closes after the given number of writes. The last write never resolves,
 * and later ones are not executed.
 */
function closeAppAfterWrites(writes: number) {
  const { write } = Database.prototype
  let remainingWrites = writes
  return jest.spyOn(Database.prototype, 'write').mockImplementation(async function (
    this: Database,
    run,
  ) {
    const result = remainingWrites > 0 && (await write.call(this, run))
    remainingWrites -= 1
    return remainingWrites > 0 ? result : new Promise(() => {})
  })
}

async function readLedger(accountProfileId: string) {
  const realm = await Database.open(realmConfig, openStorage)
  const transactions = realm.all(TransactionsCollection)
  await realm.close()
  return transactions.filter((transaction) => transaction.accountProfileId === accountProfileId)
}

test.each([0, 1, 2])(
  'records each payment once if the app closed after writing %i of two',
  async (written) => {
    const profile = { ...home, _id: `closed after ${written}` }
    store.dispatch(setAccountProfiles([profile]))
    store.dispatch(setSelectedAccountProfileId(profile._id))
    await chat.open()
    const writes = closeAppAfterWrites(written)
    await chat.say('tea 10k; cake 20k')
    await waitFor(() => expect(writes).toHaveBeenCalledTimes(Math.max(written, 1)))
    await chat.restart()
    writes.mockRestore()
    expect(await readLedger(profile._id)).toHaveLength(written)

    await chat.open()
    const [failedMessage] = getUnsent(store.getState())
    if (failedMessage) await act(async () => chat.now.sendAgain(failedMessage.message))
    await chat.expectTexts('ADD_INCOME', 'ADD_INCOME', 'tea 10k; cake 20k')
    await chat.restart()
    expect(getUnsent(store.getState())).toEqual([])
    expect(await readLedger(profile._id)).toMatchObject([{ amount: 10_000 }, { amount: 20_000 }])
  },
)

test('applies an answer to its question if the app closed before it was processed', async () => {
  await chat.open()
  await chat.say('list expenses')
  await chat.expectTexts('chat.periodShow', 'list expenses')
  await chat.sayAtTheEnd('this-month')
  await chat.restart()

  await chat.open()
  const [question] = getMessages(store.getState())
  if (question) await chat.openThread(question)
  const [failedMessage] = getUnsent(store.getState())
  if (failedMessage) await act(async () => chat.now.sendAgain(failedMessage.message))
  await chat.expectTexts('LIST_EXPENSE', 'this-month', 'chat.periodShow', 'list expenses')
})

test('keeps a message in its profile if the user selects another profile before it is processed', async () => {
  const otherProfile = { ...home, _id: 'abroad' }
  store.dispatch(setAccountProfiles([home, otherProfile]))
  await chat.open()
  await act(async () => chat.now.getMessageFromActions('coffee 30k'))
  await act(async () => store.dispatch(setSelectedAccountProfileId('abroad')))
  await waitFor(() =>
    expect(getUnsent(store.getState())).toMatchObject([{ accountProfileId: 'home' }]),
  )
  expect(chat.texts).not.toContain('coffee 30k')

  await act(async () => store.dispatch(setSelectedAccountProfileId('home')))
  const [failedMessage] = getUnsent(store.getState())
  if (failedMessage) await act(async () => chat.now.sendAgain(failedMessage.message))
  await chat.expectTexts('ADD_INCOME', 'coffee 30k')
  expect(getUnsent(store.getState())).toEqual([])

  await act(async () => store.dispatch(setSelectedAccountProfileId('abroad')))
  expect(chat.texts).toEqual(['messagesReply.initMessage'])
})

test('does not use the title of a thread in another profile', async () => {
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

test('unlocks the composer in the main chat if a card has locked it in a thread', async () => {
  await chat.open()
  await chat.say('help')
  await act(async () => store.dispatch(disableChatInput(true)))
  await chat.goBack()
  expect(chat.now.isDisableChatInput).toBe(false)
})

test('disables the card of an edited transaction, and adds a new one', async () => {
  await chat.open()
  await chat.say('coffee 30k')
  await chat.expectTexts('ADD_INCOME', 'coffee 30k')
  const [coffee] = getMessages(store.getState())[0]?.processedTransactions ?? []
  if (!coffee) throw new Error('Nothing was recorded')
  const reply = editReply('category', coffee, { ...coffee, category: 'play' })
  await act(async () =>
    chat.now.handleDisableTransaction({ transactionId: coffee._id, editedMessage: [reply] }),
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

/** Sends a message, and waits for a reply with the given text or type. */
async function sendAndWaitForReply(text: string, reply: string) {
  await chat.say(text)
  await waitFor(() => expect(chat.texts[0]).toBe(reply))
  await waitFor(() => expect(chat.now.isTyping).toBe(false))
}

/** Opens the chat in a new profile. Returns a function that lists the recorded transactions. */
async function openEmptyLedger(name: string) {
  store.dispatch(setAccountProfiles([{ ...home, _id: name }]))
  store.dispatch(setSelectedAccountProfileId(name))
  await chat.open()
  return async () => {
    const recorded = await readLedger(name)
    return recorded.map(({ description, amount }) => `${description} ${amount}`)
  }
}

test.each([
  ['delete taxi 18', 'taxi 18', 'taxi 18000'],
  ['delete a transaction', 'lunch 9', 'lunch 9000'],
  ['sửa giao dịch', 'bánh mì 20k', 'bánh mì 20000'],
  ['list expenses', 'bus 21', 'bus 21000'],
  ['report', 'coffee 36', 'coffee 36000'],
])(
  'after "%s", records the payment "%s", even if the app has restarted',
  async (request, text, recorded) => {
    jest.mocked(navigate).mockClear()
    const readTransactions = await openEmptyLedger(request)
    await sendAndWaitForReply('taxi 18', 'ADD_INCOME')
    await chat.goBack()
    await chat.say(request)
    await waitFor(() => expect(chat.texts[0]).toMatch(/^chat\.period/))
    await sendAndWaitForReply(text, 'ADD_INCOME')

    await chat.goBack()
    await chat.say(request)
    await waitFor(() => expect(chat.texts[0]).toMatch(/^chat\.period/))
    await chat.restart()
    await chat.open()
    const [question] = getMessages(store.getState())
    if (question) await chat.openThread(question)
    await sendAndWaitForReply(text, 'ADD_INCOME')
    expect(await readTransactions()).toEqual(['taxi 18000', recorded, recorded])
    expect(navigate).not.toHaveBeenCalled()
  },
)

test('corrects the previous payment from the main chat and from its thread', async () => {
  const readTransactions = await openEmptyLedger('corrected')
  await sendAndWaitForReply('coffee 36', 'ADD_INCOME')
  await sendAndWaitForReply('no, 34', 'EDIT_TRANSACTION')
  expect(chat.now.messages[0]).toMatchObject({
    payload: { oldValue: [{ amount: 36_000 }], newValue: [{ amount: 34_000 }] },
  })
  await sendAndWaitForReply('no, 34', 'messagesReply.nothingChanged')
  await chat.goBack()
  await sendAndWaitForReply('No, 36', 'EDIT_TRANSACTION')
  expect(await readTransactions()).toEqual(['coffee 36000'])
  await chat.goBack()
  expect(getMessages(store.getState())[1]).toMatchObject({
    text: 'coffee 36',
    processedTransactions: [{ amount: 36_000 }],
  })

  await chat.restart()
  await chat.open()
  await sendAndWaitForReply('i mean coffee 35', 'EDIT_TRANSACTION')
  await chat.goBack()
  await sendAndWaitForReply('no, $3.40', 'EDIT_TRANSACTION')
  expect(await readTransactions()).toEqual(['coffee 3.4'])
})

test('changes nothing if a correction does not match the previous payment', async () => {
  const readTransactions = await openEmptyLedger('others')
  await sendAndWaitForReply('phở 45k', 'ADD_INCOME')
  await chat.goBack()
  await sendAndWaitForReply('cà phê 35k thôi', 'ADD_INCOME')
  await chat.goBack()
  await sendAndWaitForReply('lunch was 45 not 54', 'chat.periodEdit')
  await chat.goBack()
  await sendAndWaitForReply('no, 34', 'chat.periodEdit')
  await chat.goBack()
  await sendAndWaitForReply('tea 10k; cake 20k', 'ADD_INCOME')
  await chat.goBack()
  await sendAndWaitForReply('no, 34', 'chat.periodEdit')
  expect(await readTransactions()).toEqual([
    'phở 45000',
    'cà phê thôi 35000',
    'tea 10000',
    'cake 20000',
  ])
})

test('applies a quick correction after the previous payment has been recorded', async () => {
  const readTransactions = await openEmptyLedger('quick')
  await act(async () => {
    chat.now.getMessageFromActions('coffee 36')
    chat.now.getMessageFromActions('no, 34')
  })
  await chat.expectTexts('EDIT_TRANSACTION', 'no, 34')
  expect(await readTransactions()).toEqual(['coffee 34000'])
})
