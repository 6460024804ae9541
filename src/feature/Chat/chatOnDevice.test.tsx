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

/** The user says each text in the main chat, and waits for the reply of the given type. */
async function tell(text: string, reply: string) {
  await chat.say(text)
  await waitFor(() => expect(chat.texts[0]).toBe(reply))
  await waitFor(() => expect(chat.now.isTyping).toBe(false))
}

/** The ledger of a profile of its own, in the order of recording. */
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
  'after "%s" the payment "%s" is recorded, also after a restart',
  async (wish, text, recorded) => {
    jest.mocked(navigate).mockClear()
    const read = await openEmptyLedger(wish)
    await tell('taxi 18', 'ADD_INCOME')
    await chat.goBack()
    await chat.say(wish)
    await waitFor(() => expect(chat.texts[0]).toMatch(/^chat\.period/))
    await tell(text, 'ADD_INCOME')

    await chat.goBack()
    await chat.say(wish)
    await waitFor(() => expect(chat.texts[0]).toMatch(/^chat\.period/))
    await chat.restart()
    await chat.open()
    const [question] = getMessages(store.getState())
    if (question) await chat.openThread(question)
    await tell(text, 'ADD_INCOME')
    expect(await read()).toEqual(['taxi 18000', recorded, recorded])
    expect(navigate).not.toHaveBeenCalled()
  },
)

test('a correction changes the payment before it, from the main chat and in its thread', async () => {
  const read = await openEmptyLedger('corrected')
  await tell('coffee 36', 'ADD_INCOME')
  await tell('no, 34', 'EDIT_TRANSACTION')
  expect(chat.now.messages[0]).toMatchObject({
    payload: { oldValue: [{ amount: 36_000 }], newValue: [{ amount: 34_000 }] },
  })
  await tell('no, 34', 'messagesReply.nothingChanged')
  await chat.goBack()
  await tell('No, 36', 'EDIT_TRANSACTION')
  expect(await read()).toEqual(['coffee 36000'])
  await chat.goBack()
  expect(getMessages(store.getState())[1]).toMatchObject({
    text: 'coffee 36',
    processedTransactions: [{ amount: 36_000 }],
  })

  await chat.restart()
  await chat.open()
  await tell('i mean coffee 35', 'EDIT_TRANSACTION')
  await chat.goBack()
  await tell('no, $3.40', 'EDIT_TRANSACTION')
  expect(await read()).toEqual(['coffee 3.4'])
})

test('a correction of something else asks for the period or is a payment, and changes nothing', async () => {
  const read = await openEmptyLedger('others')
  await tell('phở 45k', 'ADD_INCOME')
  await chat.goBack()
  await tell('cà phê 35k thôi', 'ADD_INCOME')
  await chat.goBack()
  await tell('lunch was 45 not 54', 'chat.periodEdit')
  await chat.goBack()
  await tell('no, 34', 'chat.periodEdit')
  await chat.goBack()
  await tell('tea 10k; cake 20k', 'ADD_INCOME')
  await chat.goBack()
  await tell('no, 34', 'chat.periodEdit')
  expect(await read()).toEqual(['phở 45000', 'cà phê thôi 35000', 'tea 10000', 'cake 20000'])
})

test('a correction that follows at once waits for the payment before it', async () => {
  const read = await openEmptyLedger('quick')
  await act(async () => {
    chat.now.getMessageFromActions('coffee 36')
    chat.now.getMessageFromActions('no, 34')
  })
  await chat.expectTexts('EDIT_TRANSACTION', 'no, 34')
  expect(await read()).toEqual(['coffee 34000'])
})
