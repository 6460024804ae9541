/*
 * Exercises the chat requests against a running test server, sending GraphQL documents with a
 * member's token and checking results mostly by reading threads back. One server, one signed-up
 * user and one premium profile serve several tests, and nothing here resets them in between, so
 * records pile up in file order. The small-talk test fills the thread 'hello', and the transaction
 * list test later adds to it. Tests that depend on the exact set of threads or members create a
 * profile of their own.
 */
import {
  sendRequest,
  signUp,
  startTestServer,
  stopTestServer,
  type TestUser,
} from '../test/clients.ts'
import {
  createProfile,
  createSharedProfile,
  recordTransaction,
  storeMessage,
} from '../test/records.ts'

let an: TestUser
let accountProfileId: string

// The order matters: signing up needs the running server, and creating the profile needs the
// signed-up user.
beforeAll(async () => {
  await startTestServer()
  an = await signUp('An')
  accountProfileId = await createProfile(an, 'PERSONAL_PREMIUM')
})
afterAll(() => stopTestServer())

const SMALL_TALK = `mutation ($miscThreadInput: ChatMiscThreadInput!) {
  generateMiscThreadResponse(miscThreadInput: $miscThreadInput) { payload { texts } }
}`
const LIST = `mutation ($params: ChatListTransactionInput!) {
  chatListTransaction(params: $params, pagination: { page: 1, limit: 20 }) {
    payload { payloadType transactionList { totalExpense timeFilter { code } transactions { amount } } }
  }
}`
const THREAD = `query ($id: String) {
  getChatThreadMessages(chatFilter: { chatHistoryId: $id }, pagination: { page: 1, limit: 100 }) {
    nextPage chatMessages { chatHistoryId payload { payloadType texts } }
  }
}`

/**
 * Reduces each message to the type and first text of its first payload, in the order the server
 * returns them, which the tests expect to be newest first. A message without payloads gives two
 * undefined values, and null texts give an undefined text.
 */
async function thread(id: string) {
  const { data } = await sendRequest(an.token, THREAD, { id })
  return data.getChatThreadMessages.chatMessages.map(
    (message: { payload: { payloadType: string; texts: string[] | null }[] }) => [
      message.payload[0]?.payloadType,
      message.payload[0]?.texts?.[0],
    ],
  )
}

test('stores small talk with a reply, and other messages without one', async () => {
  const sendSmallTalk = async (
    message: string,
    chatReplyId: string,
    isChatReply: boolean,
    on = {},
  ) => {
    // `on` is spread last so that a caller can replace both the thread and the profile.
    const place = { chatHistoryId: 'hello', accountProfileId, ...on }
    const miscThreadInput = { ...place, chatReplyId, message, isChatReply }
    const { data } = await sendRequest(an.token, SMALL_TALK, { miscThreadInput })
    return data.generateMiscThreadResponse.payload[0].texts
  }
  // The app repeats the request if the answer is lost.
  await sendSmallTalk('Hello!', 'hello', false)
  // The repeat carries the same chatReplyId and must get the same answer. The thread read below
  // holds one greeting and one reply; storing the repeat as well would add further entries.
  expect(await sendSmallTalk('Hello!', 'hello', false)).toEqual([
    'Hello! What did you spend today?',
  ])
  // With isChatReply set, the message is stored but the answer has no texts, so it adds one entry
  // to the thread, not two.
  expect(await sendSmallTalk('What is the weather?', 'weather', true)).toEqual([])
  expect(await thread('hello')).toEqual([
    ['TEXT', 'What is the weather?'],
    ['TEXT', 'Hello! What did you spend today?'],
    ['TEXT', 'Hello!'],
  ])

  // No created profile has this ID. The reply still comes back, but the thread stays empty.
  const onDevice = { chatHistoryId: 'thanks', accountProfileId: 'a profile on the device' }
  expect(await sendSmallTalk('Thanks', 'thanks', false, onDevice)).toEqual(["You're welcome!"])
  expect(await thread('thanks')).toEqual([])
})

test('sorts threads by their latest message', async () => {
  // A separate profile keeps the threads of the other tests out of the list, so the page contents
  // are exact.
  const profileId = await createProfile(an, 'PERSONAL_PREMIUM')
  for (const _id of ['first', 'second', 'third']) {
    await storeMessage(an, { _id, accountProfileId: profileId })
  }
  // Adds a second message to the oldest thread, which moves it to the front: third, second, first
  // becomes first, third, second. With two threads a page, 'second' is left alone on page 2.
  await recordTransaction(an, { accountProfileId: profileId, amount: 1 }, 'first')
  const PAGE = `query ($id: String, $page: Int) {
    getChatList(chatFilter: { accountProfileId: $id }, pagination: { page: $page, limit: 2 }) {
      nextPage chatMessages { _id threadMessageCount }
    }
  }`
  const page = async (number: number) =>
    (await sendRequest(an.token, PAGE, { id: profileId, page: number })).data.getChatList
  expect(await page(1)).toEqual({
    nextPage: 2,
    chatMessages: [
      { _id: 'first', threadMessageCount: 2 },
      { _id: 'third', threadMessageCount: 1 },
    ],
  })
  expect(await page(2)).toMatchObject({ nextPage: null, chatMessages: [{ _id: 'second' }] })
})

test('stores a list of transactions once in the thread in which it was requested', async () => {
  await recordTransaction(an, { accountProfileId, amount: 3 })
  // The income shows that the type filter works: the list must hold just the expense of 3, with a
  // total of 3.
  await recordTransaction(an, { accountProfileId, amount: 4, type: 'INCOME' })
  const timeFilter = { code: 'today', name: 'today', from: Date.now() - 60_000, to: null }
  const params = { accountProfileId, type: 'EXPENSE', chatHistoryId: 'hello', timeFilter }
  // Both requests carry the same creationId, so the second returns the full list again while the
  // thread keeps a single copy.
  const request = () => sendRequest(an.token, LIST, { params }, { creationId: 'list' })
  await request()
  const { data } = await request()
  expect(data.chatListTransaction.payload).toEqual([
    {
      payloadType: 'LIST_EXPENSE',
      transactionList: {
        totalExpense: 3,
        timeFilter: { code: 'today' },
        transactions: [{ amount: 3 }],
      },
    },
  ])
  const kinds = (await thread('hello')).map(([kind]: string[]) => kind)
  expect(kinds.filter((kind: string) => kind === 'LIST_EXPENSE')).toHaveLength(1)
})

test('updates a transaction and the total of a list after each edit and deletion', async () => {
  await storeMessage(an, { _id: 'what to edit', accountProfileId })
  const _id = await recordTransaction(an, { accountProfileId, amount: 3.2 })
  const params = { accountProfileId, chatHistoryId: 'what to edit' }
  await sendRequest(an.token, LIST, { params })
  // Reads the stored message again instead of requesting a new list, so changed figures prove that
  // the stored list follows the edits. The limit of 1 takes the newest message, so the list must
  // stay the latest one in its thread.
  const readList = async () => {
    const { data } = await sendRequest(
      an.token,
      `{ getChatThreadMessages(
        chatFilter: { chatHistoryId: "what to edit" }, pagination: { page: 1, limit: 1 }
      ) { chatMessages { payload { transactionList {
        totalExpense transactions { _id amount isDeleted disableAction }
      } } } } }`,
    )
    const [list] = data.getChatThreadMessages.chatMessages
    const { totalExpense, transactions } = list.payload[0].transactionList
    return { totalExpense, row: transactions.find((one: { _id: string }) => one._id === _id) }
  }
  // The starting total is read, not assumed, because the shared profile may hold earlier expenses.
  // With the 3 from the previous test it is 6.2, then 12 after the edit to 9, 14 after the edit to
  // 11, and 3 after the deletion.
  const { totalExpense } = await readList()
  for (const amount of [9, 11]) {
    const correct = `mutation { updateTransaction(_id: "${_id}", transaction: { amount: ${amount} }) { _id } }`
    await sendRequest(an.token, correct)
    expect(await readList()).toEqual({
      totalExpense: totalExpense - 3.2 + amount,
      row: { _id, amount, isDeleted: false, disableAction: false },
    })
  }
  // A deleted transaction keeps its row in the list, marked as deleted and with its action
  // disabled, while its amount leaves the total.
  await sendRequest(an.token, `mutation { deleteTransaction(_id: "${_id}") { isSuccess } }`)
  expect(await readList()).toMatchObject({
    totalExpense: totalExpense - 3.2,
    row: { isDeleted: true, disableAction: true },
  })
})

test("repeats the latest notice once when another member's edit leaves nothing to change", async () => {
  const { people, profileId } = await createSharedProfile('FAMILY', ['Binh', 'Chi'])
  const [binh, chi] = people
  await storeMessage(binh, { _id: 'lunch', accountProfileId: profileId })
  const _id = await recordTransaction(binh, { accountProfileId: profileId, amount: 5 }, 'lunch')
  // `place` is inserted directly after the transaction argument, so a value must begin with a
  // comma.
  const change = (person: TestUser, transaction: string, place = '') =>
    sendRequest(
      person.token,
      `mutation { updateTransaction(
      _id: "${_id}", transaction: ${transaction}${place}) { category } }`,
    )
  const kinds = async () => {
    const { data } = await sendRequest(binh.token, THREAD, { id: 'lunch' })
    return data.getChatThreadMessages.chatMessages.map(
      (message: { payload: { payloadType: string }[] }) => message.payload[0]?.payloadType,
    )
  }
  await change(chi, '{ type: "INCOME" }')
  const inThread = ', chatHistoryId: "lunch"'
  // Chi's edit has already made this an income, so the category sent here is not applied and the
  // answer shows 'active-income'. The thread still gains a second edit notice.
  const { data } = await change(binh, '{ category: "education" }', inThread)
  expect(data.updateTransaction.category).toBe('active-income')
  const answer = 'EDIT_TRANSACTION'
  expect(await kinds()).toEqual([answer, answer, 'ADD_TRANSACTION', 'TEXT'])

  // The answer to the first request is lost, so the app repeats it.
  for (const _ of ['first', 'second'])
    await change(binh, '{ category: "passive-income" }', inThread)
  // Newest first, a single category notice must precede the earlier edit notice. If the repeated
  // request stored another, the second position would hold a category notice too.
  expect((await kinds()).slice(0, 2)).toEqual(['EDIT_TRANSACTION_CATEGORY', answer])
})

test('adds the email address to the name of a leaving member if another member has the same name', async () => {
  const { people, profileId } = await createSharedProfile('GROUP', ['Mai', 'Nga', 'Oanh'])
  const [mai, nga, oanh] = people
  // Gives Oanh the same name as Nga before Nga leaves, so the name alone would not tell who left.
  const rename = `updateUser(userId: "${oanh.id}", profile: { name: "Nga" }) { _id }`
  await sendRequest(oanh.token, `mutation { ${rename} }`)
  const place = `accountProfileId: "${profileId}", emailAddr: "${nga.address}"`
  await sendRequest(nga.token, `mutation { leaveAccountProfilePartner(${place}) { isSuccess } }`)
  // Mai stays in the profile, and her device must subscribe before its records are read. The check
  // below compares whole summaries, not parts of them.
  await mai.device.subscribe('mainChatMessages', { userId: mai.id, accountProfileId: profileId })
  expect(mai.device.records('chat_history').map(({ threadSummary }) => threadSummary)).toContain(
    `<b>Nga (${nga.address})<b> left <b>Home<b>.`,
  )
})
