/*
 * Takes a message from its text to the recorded payments, for a guest, a personal profile and a
 * family. The returned function of open passes the text through analyzer, then awaits
 * transactionAnalyzer for one payment after another, as they share a message id and differ by
 * position. The client is a server double, which single tests cut off by making client.request
 * reject once the profile exists. The Redux store, the language and the mocks are shared by the
 * tests, so the hooks around each test reset the last two.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { TUTORIALS } from '@/chat/reply/tutorials'
import { showToast } from '@/components/ToastMessage/showToast'
import type { Database } from '@/core/database/Database'
import { useRealm } from '@/core/database/RealmProvider'
import { randomUUID } from '@/core/platform/randomId'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { createConversation } from '@/core/store/conversations'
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
import { signInAsGuest } from '@/data/auth/signInAsGuest'
import { getUserProfile } from '@/data/user/getUserProfile'
import { Providers } from '@/test/Providers'
import { startServer } from '@/test/serverDouble'
import type { MessageContext } from './ChatAnalyzer'
import { useChatAnalyzer } from './useChatAnalyzer'

jest.mock('@/core/navigation/navigationRef')
// The app code and this test get the same client object, so a spy on client.request here also
// catches the requests of the data layer.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))
jest.mock('@/components/ToastMessage/showToast')

const signUp = async () => {
  const account = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  // The token has to be set before anything else is requested, because the profile and family
  // calls that follow act for this account.
  client.setHeader('authorization', (await meteorCore.signUpWithEmail(account)).token)
}

const IN_DONG = { currencies: [{ code: 'VND', type: 'DEFAULT' as const }] }

/** Functions that create and select a profile. */
const PROFILES = {
  async 'a guest'(realm: Database) {
    await signInAsGuest(realm)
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
    // The new family is looked up in the store by its type, so addNewPremiumProfile must have
    // finished before this runs.
    const family = store
      .getState()
      .accountProfile.accountProfiles.find(({ profileType }) => profileType === 'FAMILY')
    store.dispatch(setSelectedAccountProfileId(family?._id ?? ''))
  },
}

async function open(profile: keyof typeof PROFILES) {
  const { result } = await renderHook(() => ({ chat: useChatAnalyzer(), realm: useRealm() }), {
    wrapper: Providers,
  })
  // result.current is null until the providers render their children, and the next line needs the
  // realm from it.
  await waitFor(() => expect(result.current).not.toBeNull())
  // The user and profile change after the hook has mounted, so record reads result.current anew
  // instead of keeping functions from the first render, which would belong to no user or to an
  // earlier one.
  await act(async () => PROFILES[profile](result.current.realm))

  /** Records the payments of a message, as the chat does. */
  return async function record(
    text: string,
    conversation: MessageContext['conversation'] = null,
    sentAt = new Date(),
  ) {
    const turn = { chatHistoryId: 'thread', messageId: randomUUID(), sentAt, conversation }
    const recorded: (Transaction | undefined)[] = []
    // The analyzer answers null when it fails, which counts here as a message without payments.
    for (const { message, actions } of result.current.chat.analyzer({ text }) ?? []) {
      // Only a first action of ADD_INCOME makes an income. Another action, or none, is passed on
      // as an expense, which the recording may still change, as in the income tutorial.
      const type = actions[0]?.type === 'ADD_INCOME' ? 'INCOME' : 'EXPENSE'
      await act(async () => {
        const { transactionAnalyzer } = result.current.chat
        // The analyzer gives the last payment of a text first, so unshift restores the order of
        // the text. The position is read before the payment is added: in "cf 20; kẹo 20 đồng; taxi
        // 12 dollars" the taxi gets 0, the sweets 1 and the coffee 2.
        recorded.unshift(await transactionAnalyzer(message, type, turn, recorded.length))
      })
    }
    return recorded
  }
}

const summarize = (transaction?: Transaction) =>
  transaction && [transaction.type, transaction.category, transaction.amount, transaction.currency]

const getToasts = () => jest.mocked(showToast).mock.calls.map(([{ text1 }]) => text1)

beforeEach(() => {
  startServer()
  // Clears the recorded toasts, so that getToasts returns those of the current test alone.
  jest.clearAllMocks()
  TranslateService.apply('en')
})
// Takes the spies off client.request and console.log, without which later tests would still be
// offline.
afterEach(() => jest.restoreAllMocks())

// Two languages and three profiles make six cases.
test.each(
  (['en', 'vi'] as const).flatMap((language) =>
    (Object.keys(PROFILES) as (keyof typeof PROFILES)[]).map(
      (profile) => [language, profile] as const,
    ),
  ),
)('records the examples of each tutorial with its type (%s, %s)', async (language, profile) => {
  TranslateService.apply(language)
  const record = await open(profile)
  for (const tutorial of ['TUTORIAL_ADD_INCOME', 'TUTORIAL_ADD_EXPENSE'] as const) {
    const { transactionType, tutorialExample } = TUTORIALS[tutorial]
    // The text before the first bullet is an introduction and is dropped. What follows each bullet
    // is one example.
    const [, ...examples] = TranslateService.translateText(tutorialExample).split('•')
    for (const example of examples) {
      // Each example gets a conversation of its own, so none depends on how far an earlier one has
      // advanced the tutorial.
      const conversation = createConversation(tutorial, 'thread') ?? null
      expect(await record(example, conversation)).toMatchObject([{ type: transactionType }])
    }
  }
})

// The tutorial does not settle the type alone: "mom 30k" becomes an income in it, but a purchase
// stays an expense.
test.each([
  ['a guest', 'mom 30k', 'INCOME', 'active-income'],
  ['a personal profile', 'mom 30k', 'INCOME', 'active-income'],
  ['a personal profile', 'bought coffee 30k', 'EXPENSE', 'necessities'],
  ['a family', 'bought coffee 30k', 'EXPENSE', 'necessities'],
  ['a guest', 'mua cà phê 30k', 'EXPENSE', 'necessities'],
  ['a family', 'mom 30k', 'INCOME', 'active-income'],
] as const)('in the income tutorial, %s records "%s" as %s', async (profile, text, ...expected) => {
  const record = await open(profile)
  const conversation = createConversation('TUTORIAL_ADD_INCOME', 'thread') ?? null
  expect((await record(text, conversation)).map(summarize)).toEqual([
    [...expected, 30_000, expect.any(String)],
  ])
})

test.each(['a guest', 'a personal profile'] as const)(
  'multiplies amounts in dong by a thousand for %s, unless the message names "đồng" or another currency',
  async (profile) => {
    const record = await open(profile)
    // Expected are 20 × 1,000 = 20,000 for the bare number, 20 for the amount with "đồng" and 12
    // for the dollars.
    const recorded = await record('cf 20; kẹo 20 đồng; taxi 12 dollars')
    expect(recorded.map((payment) => payment?.amount)).toEqual([20_000, 20, 12])
  },
)

test('records a guest’s payments offline, in the currencies that the messages name', async () => {
  const record = await open('a guest')
  // The connection fails only after the profile is open, so the final check counts just the
  // requests made while recording.
  const request = jest.spyOn(client, 'request').mockRejectedValue(new Error('No network'))
  // These cover how amounts are read: 50.5678 is cut to 50.56, not rounded to 50.57; the comma in
  // "45,5" is a decimal one, so 45.5 × 1,000 = 45,500; and "3 triệu 5" is 3.5 million.
  const texts = [
    'coffee 2.30 usd; lunch $50.5678; phở 45,5',
    'tiền nhà 3 triệu 5',
    'taxi 12 dollars',
    'lương 15tr',
  ]
  const recorded = []
  for (const text of texts) recorded.push(...(await record(text)))
  expect(recorded.map(summarize)).toEqual([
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
  'records nothing in %s without a connection, and shows one error',
  async (profile) => {
    jest.spyOn(console, 'log').mockReturnValue()
    const record = await open(profile)
    jest.spyOn(client, 'request').mockRejectedValue(new Error('No network'))
    // Both payments fail and give undefined, yet the user sees a single toast for the whole
    // message.
    expect(await record('coffee 30k; lunch 50k')).toEqual([undefined, undefined])
    expect(getToasts()).toEqual(['No Internet Connection'])
  },
)

test.each(['a guest', 'a family'] as const)(
  'uses the day on which %s wrote a message offline',
  async (profile) => {
    const record = await open(profile)
    // Months count from zero, so this is 31 May 2025, ten minutes before midnight in local time. A
    // payment dated by the moment of recording would fall on another day.
    const sentAt = new Date(2025, 4, 31, 23, 50)
    const [recorded] = await record('coffee 30k', null, sentAt)
    expect(new Date(recorded?.date ?? 0).toDateString()).toBe(sentAt.toDateString())
  },
)

test.each(['a guest', 'a personal profile', 'a family'] as const)(
  'for %s, resolves the day in a message from the time when it was written',
  async (profile) => {
    const record = await open(profile)
    // The message is written on a Saturday. "Yesterday" is then Friday 30 May, and "thứ 2",
    // Monday, is the past 26 May, not the coming 2 June. The words for the day are also left out
    // of the description.
    const saturday = new Date(2025, 4, 31, 23, 50)
    const recorded = [
      ...(await record('petrol yesterday 40k', null, saturday)),
      ...(await record('thứ 2 ăn phở 40k', null, saturday)),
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

test('does not record a payment after another user has signed in', async () => {
  const { result } = await renderHook(useChatAnalyzer, { wrapper: Providers })
  const signIn = (_id: string) => act(async () => store.dispatch(updateUserInfo({ _id })))
  await signIn('an')
  // The function is taken while the first user is signed in and keeps that user's id. Reading it
  // from result.current after the second sign-in would give a function for the new user, and
  // nothing would be rejected.
  const { transactionAnalyzer } = result.current
  await signIn('binh')
  const message = { messageId: randomUUID(), sentAt: new Date() }
  const turn = { chatHistoryId: 'thread', ...message, conversation: null }
  await expect(transactionAnalyzer('tea 20k', 'EXPENSE', turn, 1)).rejects.toThrow(
    'session is over',
  )
})
