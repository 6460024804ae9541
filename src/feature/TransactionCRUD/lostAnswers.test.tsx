/*
 * Edits recorded transactions through the form's hook while update requests time out, arrive late
 * or are still pending, and checks what the server has stored in the end. `beforeAll` creates a
 * family profile and a group of three users, whose ids the helpers read when a test runs. A test
 * calls `record` to store a transaction, `open` to render its form, and then the function it gets
 * back, which makes changes and saves them. Failures are simulated by replacing `client.request`,
 * and the mocked toasts show how each save ended.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { EXPENSE_CATEGORIES } from '@/core/constants/categories'
import type { EditTransactionType } from '@/core/navigation/routeParams'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { RequestTimeoutError } from '@/core/server/RequestTimeoutError'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { setGroupMembers, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import type { JarShare } from '@/core/types/transaction'
import { JOIN_ACCOUNT_PROFILE_PARTNER_WITH_TOKEN } from '@/data/accountProfile/documents'
import { addAccountProfilePartner } from '@/data/accountProfile/partners'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import { CREATE_TRANSACTION, UPDATE_TRANSACTION } from '@/data/transaction/documents'
import { requestTransaction } from '@/data/transaction/requestTransaction'
import type { TransactionInput } from '@/data/transaction/serverTransaction'
import { Providers } from '@/test/Providers'
import { createSampleTransactionInput } from '@/test/samples'
import { getMailedToken } from '@/test/serverDouble'
import { setUpFamily } from '@/test/setUpFamily'
import { type TransactionForm, useTransactionCRUD } from './useTransactionCRUD'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))
jest.mock('@/components/ToastMessage/showToast')

/**
 * Receives the form as it is when the change runs, so a change sees the effect of those before it.
 */
type Change = (form: TransactionForm) => void

/**
 * Taken before a test replaces `client.request`, so the mocks can still reach the server double.
 * Calling `client.request` inside a mock would call the mock itself.
 */
const { request } = client
const password = 'Secret-1'
const UPDATED = 'Transaction updated successfully!'
const toasts = () => jest.mocked(showToast).mock.calls.map(([{ text1 }]) => text1)
const profiles = { family: '', group: '' }

/**
 * Invites a new user to the group, signs them up, accepts the invitation with the mailed token and
 * returns their id.
 */
async function join(name: string) {
  const emailAddr = `${name}@example.vn`
  await addAccountProfilePartner(emailAddr, profiles.group)
  // The token is the part of the mailed text before the first "&".
  const [token = ''] = getMailedToken().split('&')
  const { id, token: session } = await meteorCore.signUpWithEmail({
    email: emailAddr,
    password,
    profile: { name },
  })
  const an = await meteorCore.loginWithPassword('an@example.vn', password)
  // The invitation is accepted in the new user's session. Afterwards the header goes back to An's
  // session, so that later requests are made as An.
  client.setHeader('authorization', session)
  await request(JOIN_ACCOUNT_PROFILE_PARTNER_WITH_TOKEN, { token, emailAddr, memberId: id })
  client.setHeader('authorization', an.token)
  return id
}

/** The ids of An, Binh and Chi. */
let userIds: string[] = []

beforeAll(async () => {
  await setUpFamily()
  // Read before the group is added, because the group is found below as the profile with a
  // different id.
  profiles.family = getSelectedProfileId()
  await addNewPremiumProfile('GROUP', false)
  const all = store.getState().accountProfile.accountProfiles
  profiles.group = all.find(({ _id }) => _id !== profiles.family)?._id ?? ''
  const own = store.getState().user.userInfo?._id ?? ''
  // The joins run one after the other, since both switch the same session header. The order
  // matters too: the tests pick members by index, so 1 is Binh and 2 is Chi.
  userIds = [own, await join('Binh'), await join('Chi')]
})
// Clearing empties the recorded toasts before each test. Restoring afterwards puts back
// `client.request` and `console.log`, which tests replace.
beforeEach(() => jest.clearAllMocks())
afterEach(() => jest.restoreAllMocks())

/** Records a transaction of 60: in the group if it is a bill or a transfer, else in the family. */
async function record(changes: Partial<TransactionInput> = {}) {
  const isOfGroup = changes.splitFor || changes.recipient
  const profileId = profiles[isOfGroup ? 'group' : 'family']
  // The form saves to the profile that is selected in the store, so this has to be the one that
  // owns the transaction.
  store.dispatch(setSelectedAccountProfileId(profileId))
  store.dispatch(setGroupMembers(userIds.map((userId) => ({ userId }))))
  const transaction = createSampleTransactionInput(profileId, { amount: 60, ...changes })
  const { createTransaction } = await request(CREATE_TRANSACTION, { transaction })
  return createTransaction?._id ?? ''
}

/**
 * Opens the form for a transaction. Returns a function that makes changes and saves them, and whose
 * result waits until the request has ended.
 */
async function open(id: string, editTransactionType: EditTransactionType) {
  // This is the state that the form later compares its values with. Changes made on the server
  // after this line are not in it.
  const transactionParams = await requestTransaction({ id })
  const type = transactionParams?.type
  // These flags must be passed even if false: without `isIncome`, an expense would be treated as
  // an income.
  const params = {
    id,
    transactionParams,
    editTransactionType,
    isIncome: type === 'INCOME',
    isSendMoney: type === 'SEND_MONEY',
    isExpenseGroup: type === 'GROUP_EXPENSE',
  }
  const { result } = await renderHook(() => useTransactionCRUD(params), { wrapper: Providers })
  await waitFor(() => expect(result.current).not.toBeNull())
  return async (changes: readonly Change[]) => {
    // A second save with the same form starts at the step where the first one ended, so go back to
    // the first step before changing anything.
    while (result.current.currentStep) await act(async () => result.current.onPrevStep())
    for (const change of changes) await act(async () => change(result.current))
    while (result.current.labelNextButton !== 'Done') {
      await act(async () => result.current.onNextStep())
    }
    expect(result.current.typeRightButton).toBe('default')
    // On the last step this press saves. The request may still be running afterwards, which lets a
    // test open a second form in the meantime.
    await act(async () => result.current.onNextStep())
    return () => waitFor(() => expect(result.current.loading).toBe(false))
  }
}

/**
 * Makes one change per key. The recorded amount of 60 has two digits, so "⌫⌫70" deletes both and
 * then types 70.
 */
const type = (keys: string): Change[] => [...keys].map((key) => (form) => form.handleInput(key))

/** Splits an income of 60 between two jars. */
const splitBetweenJars = (play: number): JarShare[] =>
  EXPENSE_CATEGORIES.map(({ key }) => ({
    type: key,
    amount: { play, give: 60 - play }[String(key)] ?? 0,
  }))
/**
 * With 20 for `play`, `give` gets 40 and the other jars 0. The sum stays 60, because jar amounts
 * that do not match the total are not sent.
 */
const setJars =
  (play: number): Change =>
  (form) =>
    form.getBudgets(splitBetweenJars(play), null)

/** Splits a bill of 60 unevenly between two members. */
const splitUnevenly = () => [45, 15].map((amount, index) => ({ memberId: userIds[index], amount }))
/**
 * Selects every member of the group with the same share. With three members, 30 each adds up to
 * 90.
 */
const shareAll =
  (amount: string): Change =>
  (form) =>
    form.setMembers(form.members.map((member) => ({ ...member, isSelected: true, amount })))

/** Splits a bill of 60 evenly between the first members of the group. */
const splitEvenly = (count: number) =>
  userIds.slice(0, count).map((memberId) => ({ memberId, amount: 60 / count }))
/**
 * Counts from the start of `userIds`: `shareWith(2)` gives An and Binh 30 each and deselects Chi,
 * whose amount becomes 0.
 */
const shareWith =
  (count: number): Change =>
  (form) =>
    form.setMembers(
      form.members.map((member) => {
        const amount = splitEvenly(count).find(({ memberId }) => memberId === member.userId)?.amount
        return { ...member, isSelected: amount !== undefined, amount: String(amount ?? 0) }
      }),
    )

const sendTo =
  (index: number): Change =>
  (form) =>
    form.setMemberSendTo({ userId: userIds[index] ?? null })

/** Makes updates time out while `act` runs, either after the server has executed them or before. */
async function withFailingUpdates(isExecuted: boolean, act: () => Promise<unknown>) {
  const requests = jest.spyOn(client, 'request').mockImplementation(async (document, ...sent) => {
    const isChange = document === (UPDATE_TRANSACTION as unknown)
    // If `isExecuted` is true, the server applies the update and only its answer is lost.
    // Otherwise the update never reaches the server. The form gets the same timeout error in both
    // cases.
    const answer = !isChange || isExecuted ? await request(document, ...sent) : undefined
    if (isChange) throw new RequestTimeoutError()
    return answer
  })
  // This is the parameter, which hides the `act` of the testing library. It has to wait for the
  // request to end, because updates work again from the next line on.
  await act()
  requests.mockImplementation(request)
}

/**
 * An edit whose request or answer is lost, followed by a second edit in the same form that has to
 * win.
 */
interface Correction {
  name: string
  edit: EditTransactionType
  /**
   * A function, like `expected`, because the table is built before `beforeAll` has filled
   * `userIds`. Ids read directly in the table would be undefined.
   */
  recorded?: () => Partial<TransactionInput>
  lost: Change[]
  saved: Change[]
  expected: () => object
}

test.each<Correction>([
  {
    name: 'an amount that is taken back while the note changes',
    edit: 'info',
    lost: type('⌫⌫70'),
    saved: [...type('⌫⌫60'), (form) => form.setNote('Tea')],
    // The form was opened with 60, so this amount looks unchanged. If the second save left it out,
    // the server would keep 70 whenever it had executed the first one.
    expected: () => ({ amount: 60, description: 'Tea' }),
  },
  {
    name: 'a category',
    edit: 'category',
    lost: [(form) => form.setCategory('play')],
    saved: [(form) => form.setCategory('necessities')],
    expected: () => ({ category: 'necessities' }),
  },
  {
    name: 'a tag',
    edit: 'tags',
    recorded: () => ({ tags: ['food'] }),
    lost: [(form) => form.setTags(['trip'])],
    saved: [(form) => form.setTags(['food'])],
    expected: () => ({ tags: ['food'] }),
  },
  {
    name: 'the jars of an income',
    edit: 'jar-budgeting',
    recorded: () => ({ type: 'INCOME', category: 'active-income', budgets: splitBetweenJars(10) }),
    lost: [setJars(20)],
    saved: [setJars(10)],
    expected: () => ({ budgets: splitBetweenJars(10) }),
  },
  {
    name: 'the members who share a bill',
    edit: 'split-bill',
    recorded: () => ({ type: 'GROUP_EXPENSE', splitFor: splitEvenly(3) }),
    lost: [shareWith(2)],
    saved: [shareWith(3)],
    // Three shares of 20 again. Only the member and the amount of each share are compared.
    expected: () => ({ splitFor: splitEvenly(3).map(expect.objectContaining) }),
  },
  {
    name: 'a bill that is corrected once more',
    edit: 'info',
    recorded: () => ({ type: 'GROUP_EXPENSE', splitFor: splitEvenly(3) }),
    lost: type('⌫⌫90'),
    saved: type('⌫⌫30'),
    // The bill was split evenly, so the new amount of 30 gives each of the three members 10.
    expected: () => ({ amount: 30, splitFor: [{ amount: 10 }, { amount: 10 }, { amount: 10 }] }),
  },
  {
    name: 'a bill whose amount is taken back, with its shares',
    edit: 'info',
    recorded: () => ({ type: 'GROUP_EXPENSE', splitFor: splitUnevenly() }),
    lost: [...type('⌫⌫90'), shareAll('30')],
    saved: [...type('⌫⌫60'), (form) => form.setNote('Tea')],
    // The lost edit gave all three members 30 of 90. Going back to 60 has to bring back the
    // recorded 45 and 15, without a share for Chi.
    expected: () => ({ amount: 60, splitFor: splitUnevenly().map(expect.objectContaining) }),
  },
  {
    name: 'an income whose amount is taken back, with its jars',
    edit: 'info',
    recorded: () => ({ type: 'INCOME', category: 'active-income', budgets: splitBetweenJars(40) }),
    lost: [...type('⌫⌫90'), (form) => form.getBudgets([{ type: 'play', amount: 90 }], null)],
    saved: [...type('⌫⌫60'), (form) => form.setNote('Tea')],
    // The lost edit put all 90 into `play`. The recorded split of 40 and 20 has to return with the
    // amount.
    expected: () => ({ amount: 60, budgets: splitBetweenJars(40) }),
  },
  {
    name: 'the recipient of a transfer',
    edit: 'send-money',
    recorded: () => ({ type: 'SEND_MONEY', recipient: { memberId: userIds[1] } }),
    lost: [sendTo(2)],
    saved: [sendTo(1)],
    // The form gives the recipient the whole amount of the transfer, here 60.
    expected: () => ({ recipient: { memberId: userIds[1], amount: 60 } }),
  },
])('keeps the last saved value after a lost request or answer: $name', async (correction) => {
  jest.spyOn(console, 'log').mockReturnValue()
  // Runs with a new transaction each time, first with a lost answer and then with a lost request.
  // The stored result must be the same.
  for (const isDone of [true, false]) {
    // `beforeEach` does not run between the rounds of this loop, so the toasts of the first round
    // have to be cleared here.
    jest.mocked(showToast).mockClear()
    const id = await record(correction.recorded?.())
    const save = await open(id, correction.edit)
    // The second call waits for the request to end, so that it fails before updates work again.
    await withFailingUpdates(isDone, async () => (await save(correction.lost))())
    expect(toasts()).toHaveLength(1)
    await (await save(correction.saved))()
    expect(toasts().slice(1)).toEqual([UPDATED])
    expect(await requestTransaction({ id })).toMatchObject(correction.expected())
  }
})

test("keeps another member's change after a failed request if only the note is changed", async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  const id = await record()
  const first = await open(id, 'info')
  await withFailingUpdates(false, async () => (await first(type('⌫⌫70')))())
  const second = await open(id, 'info')
  // Plays the other member, whose change arrives after the second form has read 60. If saving the
  // note also sent the amount that the form shows, the 55 would be lost.
  await request(UPDATE_TRANSACTION, { id, transaction: { amount: 55 } })
  await (await second([(form) => form.setNote('Tea')]))()
  expect(toasts().at(-1)).toBe(UPDATED)
  expect(await requestTransaction({ id })).toMatchObject({ amount: 55, description: 'Tea' })
})

test('keeps the new recipient when an earlier request with tags arrives late', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  const id = await record({ type: 'SEND_MONEY', recipient: { memberId: userIds[1] } })
  const saveTags = await open(id, 'tags')
  // Both forms are opened before either is saved, so both have read Binh as the recipient.
  const saveRecipient = await open(id, 'send-money')
  let deliverLate = async (): Promise<unknown> => undefined
  const requests = jest.spyOn(client, 'request').mockImplementation(async (...sent) => {
    if (sent[0] !== (UPDATE_TRANSACTION as unknown)) return request(...sent)
    // Keeps the request with its original contents, to be delivered after the newer one.
    deliverLate = () => request(...sent)
    throw new RequestTimeoutError()
  })
  await (await saveTags([(form) => form.setTags(['trip'])]))()
  requests.mockImplementation(request)
  await (await saveRecipient([sendTo(2)]))()
  expect(toasts().at(-1)).toBe(UPDATED)
  // The server may reject the late request. Either way, the recipient must still be Chi and not
  // return to Binh.
  await deliverLate().catch(() => undefined)
  expect(await requestTransaction({ id })).toMatchObject({ recipient: { memberId: userIds[2] } })
})

/**
 * A second correction, made while the server has not yet answered the first, and the toast it
 * should end with.
 */
interface Meanwhile {
  name: string
  edit: EditTransactionType
  changes: Change[]
  outcome: string
  expected: object
}

// In each row, a bill of 60 is being changed to 90 when the second form opens and still reads 60.
// Saving that form untouched takes the 90 back, while changing only the note leaves it. Shares
// that add up to 60 are refused.
test.each<Meanwhile>([
  {
    name: 'another amount',
    edit: 'info',
    changes: type('⌫⌫30'),
    outcome: UPDATED,
    expected: { amount: 30 },
  },
  {
    name: 'the former amount',
    edit: 'info',
    changes: [],
    outcome: UPDATED,
    expected: { amount: 60 },
  },
  {
    name: 'only another note',
    edit: 'info',
    changes: [(form) => form.setNote('Tea')],
    outcome: UPDATED,
    expected: { amount: 90, description: 'Tea' },
  },
  {
    name: 'other shares of the former amount',
    edit: 'split-bill',
    changes: [shareWith(2)],
    outcome: 'This has changed in the meantime. Please open it again',
    expected: { amount: 90 },
  },
])(
  'saves a second correction while the first one of a bill is still pending: $name',
  async (second) => {
    jest.spyOn(console, 'log').mockReturnValue()
    const id = await record({ type: 'GROUP_EXPENSE', splitFor: splitEvenly(3) })
    const save = await open(id, 'info')
    const response = Promise.withResolvers<void>()
    jest.spyOn(client, 'request').mockImplementation(async (document, ...sent) => {
      // Holds each update before it reaches the server, so the second form still reads the former
      // amount.
      if (document === (UPDATE_TRANSACTION as unknown)) await response.promise
      return request(document, ...sent)
    })
    // Collects the functions that wait for the end without calling them yet. The updates are still
    // held, so waiting here would time out.
    const outcomes = [await save(type('⌫⌫90'))]
    const saveAgain = await open(id, second.edit)
    outcomes.push(await saveAgain(second.changes))
    response.resolve()
    for (const settled of outcomes) await settled()
    // The order shows that the first correction was answered before the second.
    expect(toasts()).toEqual([UPDATED, second.outcome])
    expect(await requestTransaction({ id })).toMatchObject(second.expected)
  },
)
