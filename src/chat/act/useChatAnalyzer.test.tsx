import { act, renderHook, waitFor } from '@testing-library/react-native'
import { TUTORIALS } from '@/chat/reply/tutorials'
import { showToast } from '@/components/ToastMessage/showToast'
import type { Database } from '@/core/database/Database'
import { useRealm } from '@/core/database/RealmProvider'
import { randomUUID } from '@/core/platform/randomId'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { beginConversation } from '@/core/store/conversations'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { Transaction } from '@/core/types/transaction'
import {
  createAccountProfileAndDefaultPinPage,
  updateAccountProfileTrial,
} from '@/data/accountProfile/profileOnDevice'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import { startAsGuest } from '@/data/auth/startAsGuest'
import { getUserProfile } from '@/data/user/getUserProfile'
import { Providers } from '@/test/Providers'
import { startServer } from '@/test/serverDouble'
import type { Turn } from './ChatAnalyzer'
import { useChatAnalyzer } from './useChatAnalyzer'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))
jest.mock('@/components/ToastMessage/showToast')

const signUp = async () => {
  const person = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  client.setHeader('authorization', (await meteorCore.signUpWithEmail(person)).token)
}

const IN_DONG = { currencies: [{ code: 'VND', type: 'DEFAULT' as const }] }

/** Each selects a profile of its own. */
const PROFILES = {
  async 'a guest'(realm: Database) {
    await startAsGuest(realm)
    await updateAccountProfileTrial(realm, IN_DONG)
  },
  async 'a personal profile'(realm: Database) {
    await signUp()
    await getUserProfile()
    await createAccountProfileAndDefaultPinPage(realm)
    await updateAccountProfileTrial(realm, IN_DONG)
  },
  async 'a family'() {
    await signUp()
    await getUserProfile()
    await addNewPremiumProfile('FAMILY', false)
    const family = store
      .getState()
      .accountProfile.accountProfiles.find(({ profileType }) => profileType === 'FAMILY')
    store.dispatch(setSelectedAccountProfileId(family?._id ?? ''))
  },
}

async function open(who: keyof typeof PROFILES) {
  const { result } = await renderHook(() => ({ chat: useChatAnalyzer(), realm: useRealm() }), {
    wrapper: Providers,
  })
  await waitFor(() => expect(result.current).not.toBeNull())
  await act(async () => PROFILES[who](result.current.realm))

  /** Records what a message tells of, as the conversation of the chat does. */
  return async function tell(
    text: string,
    conversation: Turn['conversation'] = null,
    saidAt = new Date(),
  ) {
    const turn = { chatHistoryId: 'thread', messageId: randomUUID(), saidAt, conversation }
    const recorded: (Transaction | undefined)[] = []
    for (const { message, actions } of result.current.chat.analyzer({ text }) ?? []) {
      const type = actions[0]?.type === 'ADD_INCOME' ? 'INCOME' : 'EXPENSE'
      await act(async () => {
        const { transactionAnalyzer } = result.current.chat
        recorded.unshift(await transactionAnalyzer(message, type, turn, recorded.length))
      })
    }
    return recorded
  }
}

const brief = (transaction?: Transaction) =>
  transaction && [transaction.type, transaction.category, transaction.amount, transaction.currency]

const toasts = () => jest.mocked(showToast).mock.calls.map(([{ text1 }]) => text1)

beforeEach(() => {
  startServer()
  jest.clearAllMocks()
  TranslateService.apply('en')
})
afterEach(() => jest.restoreAllMocks())

test.each(
  (['en', 'vi'] as const).flatMap((language) =>
    (Object.keys(PROFILES) as (keyof typeof PROFILES)[]).map((who) => [language, who] as const),
  ),
)(
  'the examples of the tutorials are recorded as what they teach: %s, %s',
  async (language, who) => {
    TranslateService.apply(language)
    const tell = await open(who)
    for (const tutorial of ['TUTORIAL_ADD_INCOME', 'TUTORIAL_ADD_EXPENSE'] as const) {
      const { transactionType, tutorialExample } = TUTORIALS[tutorial]
      const [, ...examples] = TranslateService.translateText(tutorialExample).split('•')
      for (const example of examples) {
        const conversation = beginConversation(tutorial, 'thread') ?? null
        expect(await tell(example, conversation)).toMatchObject([{ type: transactionType }])
      }
    }
  },
)

test.each([
  ['a guest', 'mom 30k', 'INCOME', 'active-income'],
  ['a personal profile', 'mom 30k', 'INCOME', 'active-income'],
  ['a personal profile', 'bought coffee 30k', 'EXPENSE', 'necessities'],
  ['a family', 'bought coffee 30k', 'EXPENSE', 'necessities'],
  ['a guest', 'mua cà phê 30k', 'EXPENSE', 'necessities'],
  ['a family', 'mom 30k', 'INCOME', 'active-income'],
] as const)(
  'to the tutorial of incomes %s tells: %s. That is %s',
  async (who, text, ...expected) => {
    const tell = await open(who)
    const conversation = beginConversation('TUTORIAL_ADD_INCOME', 'thread') ?? null
    expect((await tell(text, conversation)).map(brief)).toEqual([
      [...expected, 30_000, expect.any(String)],
    ])
  },
)

test.each(['a guest', 'a personal profile'] as const)(
  'in đồng %s means thousands, unless single ones or another currency are named',
  async (who) => {
    const tell = await open(who)
    const recorded = await tell('cf 20; kẹo 20 đồng; taxi 12 dollars')
    expect(recorded.map((payment) => payment?.amount)).toEqual([20_000, 20, 12])
  },
)

test('a guest needs no network, and a currency that is named counts', async () => {
  const tell = await open('a guest')
  const request = jest.spyOn(client, 'request').mockRejectedValue(new Error('No network'))
  const texts = [
    'coffee 2.30 usd; lunch $50.5678; phở 45,5',
    'tiền nhà 3 triệu 5',
    'taxi 12 dollars',
    'lương 15tr',
  ]
  const recorded = []
  for (const text of texts) recorded.push(...(await tell(text)))
  expect(recorded.map(brief)).toEqual([
    ['EXPENSE', 'necessities', 2.3, 'USD'],
    ['EXPENSE', 'necessities', 50.56, 'USD'],
    ['EXPENSE', 'necessities', 45_500, 'VND'],
    ['EXPENSE', 'necessities', 3_500_000, 'VND'],
    ['EXPENSE', 'necessities', 12, 'USD'],
    ['INCOME', 'active-income', 15_000_000, 'VND'],
  ])
  expect(request).not.toHaveBeenCalled()
})

test.each(['a personal profile', 'a family'] as const)(
  'without a network nothing is recorded in %s, which is said once',
  async (who) => {
    jest.spyOn(console, 'log').mockReturnValue()
    const tell = await open(who)
    jest.spyOn(client, 'request').mockRejectedValue(new Error('No network'))
    expect(await tell('coffee 30k; lunch 50k')).toEqual([undefined, undefined])
    expect(toasts()).toEqual(['No Internet Connection'])
  },
)

test.each(['a guest', 'a family'] as const)(
  'what %s said without a connection is dated on the day when it was said',
  async (who) => {
    const tell = await open(who)
    const saidAt = new Date(2025, 4, 31, 23, 50)
    const [recorded] = await tell('coffee 30k', null, saidAt)
    expect(new Date(recorded?.date ?? 0).toDateString()).toBe(saidAt.toDateString())
  },
)

test.each(['a guest', 'a personal profile', 'a family'] as const)(
  'a payment of %s has the day that its message names, counted from when it was written',
  async (who) => {
    const tell = await open(who)
    const saturday = new Date(2025, 4, 31, 23, 50)
    const recorded = [
      ...(await tell('petrol yesterday 40k', null, saturday)),
      ...(await tell('thứ 2 ăn phở 40k', null, saturday)),
    ]
    expect(
      recorded.map((payment) => [
        payment?.description,
        new Date(payment?.date ?? 0).toDateString(),
      ]),
    ).toEqual([
      ['petrol', 'Fri May 30 2025'],
      ['ăn phở', 'Mon May 26 2025'],
    ])
  },
)

test('what somebody has said is not recorded in the name of the next person', async () => {
  const { result } = await renderHook(useChatAnalyzer, { wrapper: Providers })
  const enter = (_id: string) => act(async () => store.dispatch(updateUserInfo({ _id })))
  await enter('an')
  const { transactionAnalyzer } = result.current
  await enter('binh')
  const message = { messageId: randomUUID(), saidAt: new Date() }
  const turn = { chatHistoryId: 'thread', ...message, conversation: null }
  await expect(transactionAnalyzer('tea 20k', 'EXPENSE', turn, 1)).rejects.toThrow(
    'session is over',
  )
})
