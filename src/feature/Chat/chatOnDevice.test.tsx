/*
 * Tests the chat of a guest whose payments are recorded in the database on the device, with
 * navigation and the server client mocked. A test drives the chat through `chatDriver`, then
 * compares the visible texts, newest first, with the messages in the store or the transactions in
 * the database. The store is shared, so the user, the profile and the messages are set again
 * before each test. Tests that count transactions select a profile with its own id, which
 * separates their ledger from the payments of other tests. Restarts and interrupted writes
 * simulate an app that closes halfway.
 */
import { act, waitFor } from '@testing-library/react-native'
import { createEditReply } from '@/chat/reply/transactionReplies'
import { trialUserId } from '@/core/constants'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { realmConfig } from '@/core/database/realmConfig'
import { navigate } from '@/core/navigation/navigationRef'
import { getMessages } from '@/core/store/selectors/caching'
import { getFailedMessages } from '@/core/store/selectors/outbox'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { deleteAllMessages } from '@/core/store/slices/caching'
import { disableChatInput, updateThreadSummary } from '@/core/store/slices/chat'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { chatDriver } from '@/test/chatDriver'
import { createSampleProfile } from '@/test/samples'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')
// With fake timers, delays pass when a test advances them, which `waitFor` does while it polls.
jest.useFakeTimers()

/**
 * Other profiles in these tests are copies of this one with a different `_id`, so they have the
 * same type and the same single member.
 */
const home = createSampleProfile('home', {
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
  await chatDriver.open()
  expect(chatDriver.texts).toEqual(['messagesReply.initMessage'])

  await chatDriver.send('coffee 30k; salary 5tr')
  // A card without a text of its own appears here as its type. Both cards have the type
  // ADD_INCOME, even the one for the coffee; the difference between expense and income is checked
  // in the stored transactions below.
  await chatDriver.expectTexts('ADD_INCOME', 'ADD_INCOME', 'coffee 30k; salary 5tr')
  const [message] = getMessages(store.getState())
  // The thread counts the message itself and its two cards, which makes 3. The amounts show the
  // units: "30k" is 30,000 and "5tr" is 5,000,000.
  expect(message).toMatchObject({
    threadMessageCount: 3,
    processedTransactions: [
      { type: 'EXPENSE', amount: 30_000 },
      { type: 'INCOME', amount: 5_000_000 },
    ],
  })

  await chatDriver.goBack()
  expect(chatDriver.texts).toEqual(['coffee 30k; salary 5tr', 'messagesReply.initMessage'])
  // The main chat has to return to the message whose thread was open.
  expect(chatDriver.current.focusMessageId).toBe(message?._id)
})

test('records two messages that follow each other quickly, and goes back to the main chat', async () => {
  await chatDriver.open()
  // Both calls share one `act`, so the second message arrives before the first one has been
  // answered.
  await act(async () => {
    chatDriver.current.getMessageFromActions('coffee 30k')
    chatDriver.current.getMessageFromActions('tea 20k')
  })
  // The thread of the later message is the one that stays open.
  await chatDriver.expectTexts('ADD_INCOME', 'tea 20k')
  await chatDriver.goBack()
  expect(chatDriver.texts).toEqual(['tea 20k', 'coffee 30k', 'messagesReply.initMessage'])
  const recorded = getMessages(store.getState()).map(
    (message) => message.processedTransactions?.length,
  )
  // The slice leaves out the greeting, which is the oldest message and records nothing.
  expect(recorded.slice(0, 2)).toEqual([1, 1])
})

test('continues a conversation in its thread after a message in the main chat', async () => {
  await chatDriver.open()
  await chatDriver.send('list expenses')
  await chatDriver.expectTexts('chat.periodShow', 'list expenses')
  // Keeps the message that started the conversation, because "coffee 30k" will take its place as
  // the newest one.
  const [expenses] = getMessages(store.getState())
  await chatDriver.goBack()
  await chatDriver.send('coffee 30k')
  await chatDriver.expectTexts('ADD_INCOME', 'coffee 30k')
  await chatDriver.goBack()

  if (expenses) await chatDriver.openThread(expenses)
  await chatDriver.send('this-month')
  // "this-month" does not say what to list. The reply LIST_EXPENSE shows that the request was
  // taken from this thread, although another message has been sent in the main chat since.
  await chatDriver.expectTexts('LIST_EXPENSE', 'this-month', 'chat.periodShow', 'list expenses')
})

test('records a message once if the app closed before it was processed and the user sends it again', async () => {
  await chatDriver.open()
  await chatDriver.sendWhileClosing('coffee 30k')
  await chatDriver.restart()
  // After the restart, the unprocessed message is found among the failed ones, from where the user
  // can send it again.
  const [failedMessage] = getFailedMessages(store.getState())
  expect(failedMessage?.message.text).toBe('coffee 30k')

  await chatDriver.open()
  if (failedMessage) await act(async () => chatDriver.current.sendAgain(failedMessage.message))
  await chatDriver.expectTexts('ADD_INCOME', 'coffee 30k')
  // The second restart checks what has been saved, not just what was in memory: no failed message
  // is left, and the text exists once with one payment.
  await chatDriver.restart()
  expect(getFailedMessages(store.getState())).toEqual([])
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
  // Takes the real method before the spy replaces it. Looking it up inside the mock would call the
  // mock again without end.
  const { write } = Database.prototype
  let remainingWrites = writes
  return jest.spyOn(Database.prototype, 'write').mockImplementation(async function (
    this: Database,
    run,
  ) {
    // With `writes` = 2, the first call runs and returns its result as 1 remains. The second runs
    // too, but 0 remain, so its caller never learns that the data was stored. With 0, the first
    // call already skips the write and hangs.
    const result = remainingWrites > 0 && (await write.call(this, run))
    remainingWrites -= 1
    return remainingWrites > 0 ? result : new Promise(() => {})
  })
}

async function readLedger(accountProfileId: string) {
  // Opens the database separately from the chat, so the result is what has reached the storage and
  // not what the store has cached.
  const realm = await Database.open(realmConfig, openStorage)
  const transactions = realm.all(TransactionsCollection)
  await realm.close()
  // The database holds the transactions of several profiles, so they have to be told apart here.
  return transactions.filter((transaction) => transaction.accountProfileId === accountProfileId)
}

test.each([0, 1, 2])(
  'records each payment once if the app closed after writing %i of two',
  async (written) => {
    // An id for each case gives it an empty ledger, so the lengths below count this case alone.
    const profile = { ...home, _id: `closed after ${written}` }
    store.dispatch(setAccountProfiles([profile]))
    store.dispatch(setSelectedAccountProfileId(profile._id))
    await chatDriver.open()
    const writes = closeAppAfterWrites(written)
    await chatDriver.send('tea 10k; cake 20k')
    // Even with 0 allowed writes, one call is made and hangs, hence the minimum of 1. With 1, the
    // first call hangs after storing the tea, so the cake is never attempted. With 2, both calls
    // are made.
    await waitFor(() => expect(writes).toHaveBeenCalledTimes(Math.max(written, 1)))
    await chatDriver.restart()
    // Sending the message again has to store payments for real, so the mock must be gone by then.
    writes.mockRestore()
    // Confirms the starting point: 0, 1 or 2 payments were stored before the app closed, while the
    // message still counts as failed.
    expect(await readLedger(profile._id)).toHaveLength(written)

    await chatDriver.open()
    const [failedMessage] = getFailedMessages(store.getState())
    if (failedMessage) await act(async () => chatDriver.current.sendAgain(failedMessage.message))
    await chatDriver.expectTexts('ADD_INCOME', 'ADD_INCOME', 'tea 10k; cake 20k')
    await chatDriver.restart()
    expect(getFailedMessages(store.getState())).toEqual([])
    // The result is the same for all three cases. If the tea had been stored already, for example,
    // sending again adds just the cake.
    expect(await readLedger(profile._id)).toMatchObject([{ amount: 10_000 }, { amount: 20_000 }])
  },
)

test('applies an answer to its question if the app closed before it was processed', async () => {
  await chatDriver.open()
  await chatDriver.send('list expenses')
  await chatDriver.expectTexts('chat.periodShow', 'list expenses')
  await chatDriver.sendWhileClosing('this-month')
  await chatDriver.restart()

  await chatDriver.open()
  const [question] = getMessages(store.getState())
  // Sending again happens from the thread of the question, where the answer and its reply are
  // expected to appear.
  if (question) await chatDriver.openThread(question)
  const [failedMessage] = getFailedMessages(store.getState())
  if (failedMessage) await act(async () => chatDriver.current.sendAgain(failedMessage.message))
  await chatDriver.expectTexts('LIST_EXPENSE', 'this-month', 'chat.periodShow', 'list expenses')
})

test('keeps a message in its profile if the user selects another profile before it is processed', async () => {
  const otherProfile = { ...home, _id: 'abroad' }
  store.dispatch(setAccountProfiles([home, otherProfile]))
  await chatDriver.open()
  await act(async () => chatDriver.current.getMessageFromActions('coffee 30k'))
  // Switches the profile while the message is still being processed. It must then fail under
  // "home" instead of being recorded in the newly selected profile.
  await act(async () => store.dispatch(setSelectedAccountProfileId('abroad')))
  await waitFor(() =>
    expect(getFailedMessages(store.getState())).toMatchObject([{ accountProfileId: 'home' }]),
  )
  // The message must not show up in the chat of the other profile either.
  expect(chatDriver.texts).not.toContain('coffee 30k')

  await act(async () => store.dispatch(setSelectedAccountProfileId('home')))
  const [failedMessage] = getFailedMessages(store.getState())
  if (failedMessage) await act(async () => chatDriver.current.sendAgain(failedMessage.message))
  await chatDriver.expectTexts('ADD_INCOME', 'coffee 30k')
  expect(getFailedMessages(store.getState())).toEqual([])

  // Checks the other profile once more, now that the message has been recorded: its chat still has
  // nothing but the greeting.
  await act(async () => store.dispatch(setSelectedAccountProfileId('abroad')))
  expect(chatDriver.texts).toEqual(['messagesReply.initMessage'])
})

test('does not use the title of a thread in another profile', async () => {
  store.dispatch(setAccountProfiles([home, { ...home, _id: 'abroad' }]))
  await chatDriver.open()
  await chatDriver.send('help')
  // Sets the title directly, as if the open thread had received one.
  await act(async () => store.dispatch(updateThreadSummary('Somebody asked for help')))
  await chatDriver.setOpen(false)
  // The profile changes while the chat is closed, so the title has to be dropped without the user
  // leaving the thread first.
  await act(async () => store.dispatch(setSelectedAccountProfileId('abroad')))
  await chatDriver.setOpen(true)
  const [greeting] = chatDriver.current.messages
  if (greeting) await chatDriver.openThread(greeting)
  expect(chatDriver.current.threadSummary).toBe('')
})

test('unlocks the composer in the main chat if a card has locked it in a thread', async () => {
  await chatDriver.open()
  await chatDriver.send('help')
  // Stands in for a card that locks the composer. Nothing in this test unlocks it again, so going
  // back has to do so.
  await act(async () => store.dispatch(disableChatInput(true)))
  await chatDriver.goBack()
  expect(chatDriver.current.isDisableChatInput).toBe(false)
})

test('disables the card of an edited transaction, and adds a new one', async () => {
  await chatDriver.open()
  await chatDriver.send('coffee 30k')
  await chatDriver.expectTexts('ADD_INCOME', 'coffee 30k')
  const [coffee] = getMessages(store.getState())[0]?.processedTransactions ?? []
  if (!coffee) throw new Error('Nothing was recorded')
  // The reply is built from the transaction before and after the edit, and the copy keeps the same
  // `_id`.
  const reply = createEditReply('category', coffee, { ...coffee, category: 'play' })
  await act(async () =>
    chatDriver.current.handleDisableTransaction({
      transactionId: coffee._id,
      editedMessage: [reply],
    }),
  )
  // The old card stays in the thread but is marked as disabled, so that the outdated version can
  // no longer be edited from it. The new card comes first as the newest message.
  expect(chatDriver.current.messages).toMatchObject([
    { type: 'EDIT_TRANSACTION', payload: { newValue: [{ category: 'play' }] } },
    { type: 'ADD_INCOME', payload: { newValue: [{ isDisabled: true }] } },
    { text: 'coffee 30k' },
  ])
  // The message in the main chat has its own list of transactions, which must follow the edit as
  // well.
  expect(getMessages(store.getState())[0]).toMatchObject({
    processedTransactions: [{ category: 'play' }],
  })
})

/** Sends a message, and waits for a reply with the given text or type. */
async function sendAndWaitForReply(text: string, reply: string) {
  await chatDriver.send(text)
  await waitFor(() => expect(chatDriver.texts[0]).toBe(reply))
  // The reply can be visible while the assistant is still busy. Waiting for the end of typing
  // keeps the next step from starting too early.
  await waitFor(() => expect(chatDriver.current.isTyping).toBe(false))
}

/** Opens the chat in a new profile. Returns a function that lists the recorded transactions. */
async function openEmptyLedger(name: string) {
  store.dispatch(setAccountProfiles([{ ...home, _id: name }]))
  store.dispatch(setSelectedAccountProfileId(name))
  await chatDriver.open()
  // The ledger is read at the time of the call, so one function can be used at several points of a
  // test. A payment is listed as its description and amount, for example "taxi 18000".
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
    // The mock is shared by the tests in this file, so calls from earlier cases have to be
    // forgotten before the check at the end.
    jest.mocked(navigate).mockClear()
    const readTransactions = await openEmptyLedger(request)
    await sendAndWaitForReply('taxi 18', 'ADD_INCOME')
    await chatDriver.goBack()
    await chatDriver.send(request)
    // Depending on the request, the assistant asks for the period to show, to edit and so on. The
    // common start of the keys covers these questions.
    await waitFor(() => expect(chatDriver.texts[0]).toMatch(/^chat\.period/))
    // The assistant is waiting for a period, but the text is a payment and has to be recorded as
    // one.
    await sendAndWaitForReply(text, 'ADD_INCOME')

    await chatDriver.goBack()
    await chatDriver.send(request)
    await waitFor(() => expect(chatDriver.texts[0]).toMatch(/^chat\.period/))
    // In the second round, the question has to be reopened from saved messages, so nothing that
    // was kept in memory can help to understand the text.
    await chatDriver.restart()
    await chatDriver.open()
    const [question] = getMessages(store.getState())
    if (question) await chatDriver.openThread(question)
    await sendAndWaitForReply(text, 'ADD_INCOME')
    // The first entry comes from the setup, the other two from the rounds before and after the
    // restart. In the first case all three are "taxi 18000", which also shows that nothing was
    // deleted. A bare 18 counts as thousands.
    expect(await readTransactions()).toEqual(['taxi 18000', recorded, recorded])
    expect(navigate).not.toHaveBeenCalled()
  },
)

test('corrects the previous payment from the main chat and from its thread', async () => {
  const readTransactions = await openEmptyLedger('corrected')
  await sendAndWaitForReply('coffee 36', 'ADD_INCOME')
  // Sent in the thread of the payment. The number 34 is read as 34,000, just as 36 was read as
  // 36,000.
  await sendAndWaitForReply('no, 34', 'EDIT_TRANSACTION')
  expect(chatDriver.current.messages[0]).toMatchObject({
    payload: { oldValue: [{ amount: 36_000 }], newValue: [{ amount: 34_000 }] },
  })
  // The amount is already 34,000, so the reply says that nothing has changed instead of adding
  // another card.
  await sendAndWaitForReply('no, 34', 'messagesReply.nothingChanged')
  await chatDriver.goBack()
  await sendAndWaitForReply('No, 36', 'EDIT_TRANSACTION')
  // Corrections change the recorded payment. An additional entry here would mean that one was
  // recorded as a new payment.
  expect(await readTransactions()).toEqual(['coffee 36000'])
  await chatDriver.goBack()
  // The last correction came from the main chat and is the newest message there, so the payment it
  // refers to is at index 1. That older message must show the corrected amount.
  expect(getMessages(store.getState())[1]).toMatchObject({
    text: 'coffee 36',
    processedTransactions: [{ amount: 36_000 }],
  })

  // After a restart, the previous payment has to be found in saved data.
  await chatDriver.restart()
  await chatDriver.open()
  await sendAndWaitForReply('i mean coffee 35', 'EDIT_TRANSACTION')
  await chatDriver.goBack()
  // An amount with a currency sign is taken literally: $3.40 becomes 3.4, not 3,400.
  await sendAndWaitForReply('no, $3.40', 'EDIT_TRANSACTION')
  expect(await readTransactions()).toEqual(['coffee 3.4'])
})

test('changes nothing if a correction does not match the previous payment', async () => {
  const readTransactions = await openEmptyLedger('others')
  await sendAndWaitForReply('phở 45k', 'ADD_INCOME')
  await chatDriver.goBack()
  await sendAndWaitForReply('cà phê 35k thôi', 'ADD_INCOME')
  await chatDriver.goBack()
  // The newest payment is coffee for 35,000, which fits neither "lunch" nor 54. The assistant asks
  // for a period instead of changing it.
  await sendAndWaitForReply('lunch was 45 not 54', 'chat.periodEdit')
  await chatDriver.goBack()
  await sendAndWaitForReply('no, 34', 'chat.periodEdit')
  await chatDriver.goBack()
  await sendAndWaitForReply('tea 10k; cake 20k', 'ADD_INCOME')
  await chatDriver.goBack()
  // The previous message recorded two payments, and "no, 34" does not say which one is meant.
  await sendAndWaitForReply('no, 34', 'chat.periodEdit')
  // All amounts are as they were entered. The description "cà phê thôi" joins the words on both
  // sides of the amount.
  expect(await readTransactions()).toEqual([
    'phở 45000',
    'cà phê thôi 35000',
    'tea 10000',
    'cake 20000',
  ])
})

test('applies a quick correction after the previous payment has been recorded', async () => {
  const readTransactions = await openEmptyLedger('quick')
  // The correction is sent before the coffee has been recorded, so it has to wait for that payment
  // to exist.
  await act(async () => {
    chatDriver.current.getMessageFromActions('coffee 36')
    chatDriver.current.getMessageFromActions('no, 34')
  })
  await chatDriver.expectTexts('EDIT_TRANSACTION', 'no, 34')
  // A single entry shows that the coffee was changed and that the correction was not recorded as a
  // payment.
  expect(await readTransactions()).toEqual(['coffee 34000'])
})
