import { act, renderHook, waitFor } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { EXPENSE_CATEGORIES } from '@/core/constants/categories'
import type { EditTransactionType } from '@/core/navigation/routeParams'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { TimeOutError } from '@/core/server/TimeOutError'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { setGroupMembers, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import type { JarShare } from '@/core/types/transaction'
import { JOIN_ACCOUNT_PROFILE_PARTNER_WITH_TOKEN } from '@/data/accountProfile/documents'
import { addAccountProfilePartner } from '@/data/accountProfile/partners'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import { CREATE_TRANSACTION, UPDATE_TRANSACTION } from '@/data/transaction/documents'
import { requestTransaction } from '@/data/transaction/requestTransaction'
import type { TransactionInput } from '@/data/transaction/serverTransaction'
import { openFamily } from '@/test/openFamily'
import { Providers } from '@/test/Providers'
import { transactionInput } from '@/test/samples'
import { mailedToken } from '@/test/serverDouble'
import { type TransactionForm, useTransactionCRUD } from './useTransactionCRUD'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))
jest.mock('@/components/ToastMessage/showToast')

type Change = (form: TransactionForm) => void

const { request } = client
const password = 'Secret-1'
const UPDATED = 'Transaction updated successfully!'
const toasts = () => jest.mocked(showToast).mock.calls.map(([{ text1 }]) => text1)
const profiles = { family: '', group: '' }

async function join(name: string) {
  const emailAddr = `${name}@example.vn`
  await addAccountProfilePartner(emailAddr, profiles.group)
  const [token = ''] = mailedToken().split('&')
  const { id, token: session } = await meteorCore.signUpWithEmail({
    email: emailAddr,
    password,
    profile: { name },
  })
  const an = await meteorCore.loginWithPassword('an@example.vn', password)
  client.setHeader('authorization', session)
  await request(JOIN_ACCOUNT_PROFILE_PARTNER_WITH_TOKEN, { token, emailAddr, memberId: id })
  client.setHeader('authorization', an.token)
  return id
}

/** Of An, Binh and Chi. */
let ids: string[] = []

beforeAll(async () => {
  await openFamily()
  profiles.family = selectedProfileId()
  await addNewPremiumProfile('GROUP', false)
  const all = store.getState().accountProfile.accountProfiles
  profiles.group = all.find(({ _id }) => _id !== profiles.family)?._id ?? ''
  const own = store.getState().user.userInfo?._id ?? ''
  ids = [own, await join('Binh'), await join('Chi')]
})
beforeEach(() => jest.clearAllMocks())
afterEach(() => jest.restoreAllMocks())

/** Records something of 60, in the group when only that has it. */
async function record(changes: Partial<TransactionInput> = {}) {
  const isOfGroup = changes.splitFor || changes.recipient
  const profileId = profiles[isOfGroup ? 'group' : 'family']
  store.dispatch(setSelectedAccountProfileId(profileId))
  store.dispatch(setGroupMembers(ids.map((userId) => ({ userId }))))
  const transaction = transactionInput(profileId, { amount: 60, ...changes })
  const { createTransaction } = await request(CREATE_TRANSACTION, { transaction })
  return createTransaction?._id ?? ''
}

/**
 * The form as it opens from the detail. Makes changes in it and presses "Done" at the end of its steps; answers how
 * to wait for what comes of it.
 */
async function open(id: string, editTransactionType: EditTransactionType) {
  const transactionParams = await requestTransaction({ id })
  const type = transactionParams?.type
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
    while (result.current.currentStep) await act(async () => result.current.onPrevStep())
    for (const change of changes) await act(async () => change(result.current))
    while (result.current.labelNextButton !== 'Done') {
      await act(async () => result.current.onNextStep())
    }
    expect(result.current.typeRightButton).toBe('default')
    await act(async () => result.current.onNextStep())
    return () => waitFor(() => expect(result.current.loading).toBe(false))
  }
}

const type = (keys: string): Change[] => [...keys].map((key) => (form) => form.handleInput(key))

/** An income of 60 in two jars. */
const inJars = (play: number): JarShare[] =>
  EXPENSE_CATEGORIES.map(({ key }) => ({
    type: key,
    amount: { play, give: 60 - play }[String(key)] ?? 0,
  }))
const setJars =
  (play: number): Change =>
  (form) =>
    form.getBudgets(inJars(play), null)

/** A bill of 60 for the first ones of the group. */
const sharedBy = (count: number) =>
  ids.slice(0, count).map((memberId) => ({ memberId, amount: 60 / count }))
const shareWith =
  (count: number): Change =>
  (form) =>
    form.setMembers(
      form.members.map((member) => {
        const amount = sharedBy(count).find(({ memberId }) => memberId === member.userId)?.amount
        return { ...member, isSelected: amount !== undefined, amount: String(amount ?? 0) }
      }),
    )

const sendTo =
  (index: number): Change =>
  (form) =>
    form.setMemberSendTo({ userId: ids[index] ?? null })

interface Correction {
  name: string
  edit: EditTransactionType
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
    recorded: () => ({ type: 'INCOME', category: 'active-income', budgets: inJars(10) }),
    lost: [setJars(20)],
    saved: [setJars(10)],
    expected: () => ({ budgets: inJars(10) }),
  },
  {
    name: 'who shares a bill',
    edit: 'split-bill',
    recorded: () => ({ type: 'GROUP_EXPENSE', splitFor: sharedBy(3) }),
    lost: [shareWith(2)],
    saved: [shareWith(3)],
    expected: () => ({ splitFor: sharedBy(3).map(expect.objectContaining) }),
  },
  {
    name: 'a bill that is corrected once more',
    edit: 'info',
    recorded: () => ({ type: 'GROUP_EXPENSE', splitFor: sharedBy(3) }),
    lost: type('⌫⌫90'),
    saved: type('⌫⌫30'),
    expected: () => ({ amount: 30, splitFor: [{ amount: 10 }, { amount: 10 }, { amount: 10 }] }),
  },
  {
    name: 'a bill whose amount is taken back',
    edit: 'info',
    recorded: () => ({ type: 'GROUP_EXPENSE', splitFor: sharedBy(2) }),
    lost: type('⌫⌫90'),
    saved: type('⌫⌫60'),
    expected: () => ({ amount: 60, splitFor: sharedBy(2).map(expect.objectContaining) }),
  },
  {
    name: 'who was sent money',
    edit: 'send-money',
    recorded: () => ({ type: 'SEND_MONEY', recipient: { memberId: ids[1] } }),
    lost: [sendTo(2)],
    saved: [sendTo(1)],
    expected: () => ({ recipient: { memberId: ids[1], amount: 60 } }),
  },
])('after a lost answer the server has $name as it was saved last', async (correction) => {
  jest.spyOn(console, 'log').mockReturnValue()
  const id = await record(correction.recorded?.())
  const save = await open(id, correction.edit)
  const requests = jest.spyOn(client, 'request').mockImplementation(async (document, ...sent) => {
    const answer = await request(document, ...sent)
    if (document === (UPDATE_TRANSACTION as unknown)) throw new TimeOutError()
    return answer
  })
  await (await save(correction.lost))()
  expect(toasts()).toHaveLength(1)
  requests.mockImplementation(request)
  await (await save(correction.saved))()
  expect(toasts().slice(1)).toEqual([UPDATED])
  expect(await requestTransaction({ id })).toMatchObject(correction.expected())
})

test('a bill is corrected again while its first correction hangs', async () => {
  const id = await record({ type: 'GROUP_EXPENSE', splitFor: sharedBy(3) })
  const [first, second] = [await open(id, 'info'), await open(id, 'info')]
  const line = Promise.withResolvers<void>()
  jest.spyOn(client, 'request').mockImplementation(async (document, ...sent) => {
    if (document === (UPDATE_TRANSACTION as unknown)) await line.promise
    return request(document, ...sent)
  })
  const outcomes = [await first(type('⌫⌫90')), await second(type('⌫⌫30'))]
  line.resolve()
  for (const settled of outcomes) await settled()
  expect(toasts()).toEqual([UPDATED, UPDATED])
  expect(await requestTransaction({ id })).toMatchObject({ amount: 30 })
})
