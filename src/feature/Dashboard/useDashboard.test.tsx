/*
 * Runs the dashboard hook against the real store and a server double, once with a local ledger and
 * once with a server ledger. Each render of the hook overwrites the shared variables, so the tests
 * read the newest state after each awaited step. The second test is one long sequence in which
 * later steps build on the profiles and amounts of earlier ones.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { Database } from '@/core/database/Database'
import { useRealm } from '@/core/database/RealmProvider'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import {
  modifyAccountProfile,
  setAccountProfiles,
  setSelectedAccountProfileId,
} from '@/core/store/slices/accountProfile'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import { retryFailedQueries } from '@/data/dashboard/retryFailedQueries'
import { refreshPins } from '@/data/pinPage/refreshPins'
import { CREATE_TRANSACTION } from '@/data/transaction/documents'
import { getUserProfile } from '@/data/user/getUserProfile'
import { updateCurrentUser } from '@/data/user/updateCurrentUser'
import { Providers } from '@/test/Providers'
import {
  createSampleLocalTransaction,
  createSampleProfile,
  createSampleTransactionInput,
} from '@/test/samples'
import { startServer } from '@/test/serverDouble'
import { type DashboardState, useDashboard } from './useDashboard'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Home counts as focused throughout, so the results do not depend on navigation.
  useIsFocused: () => true,
}))
// The client imported above is therefore the one of the double, and spying on it affects the code
// under test too.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

let realm: Database
let home: DashboardState

/**
 * Read home again after each step: a value copied out of it stays at the render it came from.
 */
async function open() {
  await renderHook(
    () => {
      realm = useRealm()
      home = useDashboard()
    },
    { wrapper: Providers },
  )
  await waitFor(() => expect(home).toBeDefined())
}

const choose = (profileId: string) =>
  act(() => store.dispatch(setSelectedAccountProfileId(profileId)))

/**
 * The first card shows expenses, or debts when a group is selected.
 */
const today = () => home.moneyStory.reportByRange[0]

beforeEach(startServer)
// Gives client.request back its behavior after the first test, which makes it reject.
afterEach(() => jest.restoreAllMocks())

test('totals a local ledger without exchange rates or a network, and after each transaction', async () => {
  jest.spyOn(client, 'request').mockRejectedValue(new Error('No connection'))
  store.dispatch(updateUserInfo({ _id: 'an', profile: { name: 'An' } }))
  store.dispatch(
    setAccountProfiles(
      ['home', 'empty'].map((id) => createSampleProfile(id, { profileType: 'PERSONAL' })),
    ),
  )
  store.dispatch(setSelectedAccountProfileId('home'))
  await open()

  // Dated now, so that the transaction falls within the period "today", which the cards start
  // with.
  const record = () =>
    act(() =>
      realm.write(() =>
        realm.create(TransactionsCollection, {
          ...createSampleLocalTransaction('an', 'home'),
          date: new Date(),
        }),
      ),
    )
  await record()
  // One expense of 45,000 brings the budget to 0 - 45,000. The second one below doubles the
  // expenses to 90,000, still all in one category and hence 100 percent.
  expect(home.overview).toMatchObject({ isReady: true, totalBudget: -45_000, leftTotal: 45_000 })
  await record()
  expect(home.overview.leftTotal).toBe(90_000)
  expect(today()).toMatchObject({
    total: 90_000,
    report: [{ category: 'necessities', percentAmount: 100 }],
  })

  // Zeros here show that both the totals and the cards follow the selected profile.
  await choose('empty')
  expect([home.overview.leftTotal, today()?.total]).toEqual([0, 0])
})

test('reloads a server ledger after a change, a new main currency and a failure', async () => {
  await open()
  const user = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  // The token has to be set before the profile requests below, which are made for this user.
  client.setHeader('authorization', (await meteorCore.signUpWithEmail(user)).token)
  await act(async () => {
    await getUserProfile()
    await addNewPremiumProfile('FAMILY', false)
    await addNewPremiumProfile('GROUP', false)
  })
  // The group comes first in the list, although it was added second.
  const [group, family] = store.getState().accountProfile.accountProfiles
  await choose(family?._id ?? '')
  // Waits for the first load to end, so that the amount spent next can only appear through a
  // reload.
  await waitFor(() => expect(home.overview.totalBudget).toBeDefined())

  const spend = (amount: number) =>
    client.request(CREATE_TRANSACTION, {
      transaction: createSampleTransactionInput(getSelectedProfileId(), {
        amount,
        currency: 'USD',
      }),
    })
  await spend(100)
  // The request above bypasses the app's own code, so the change has to be reported to the store
  // by hand.
  await act(() => store.dispatch(onChangeTransaction(true)))
  await waitFor(() => expect(home.overview.leftTotal).toBe(100))
  // A card hides its data while fetching and shows a total of 0, hence the wait for the end of
  // loading as well.
  await waitFor(() => expect(today()).toMatchObject({ total: 100, loading: false }))

  const currencies = [{ code: 'VND', type: 'DEFAULT' as const }]
  await act(() => store.dispatch(modifyAccountProfile({ _id: family?._id, currencies })))
  // Checked without waiting: the amount in the former currency must be gone at once. The 100 USD
  // then come back as more than 1,000,000 VND.
  expect(home.overview.leftTotal).not.toBe(100)
  await waitFor(() => expect(home.overview.leftTotal).toBeGreaterThan(1_000_000))

  const request = jest.spyOn(client, 'request').mockRejectedValue(new Error('No connection'))
  // The group has not been selected before, so there is no earlier data and the failure counts as
  // a loading error.
  await choose(group?._id ?? '')
  await waitFor(() => expect(home.overview.hasFailed).toBe(true))
  expect(today()).toMatchObject({ key: 'DEBT', hasFailed: true })
  await waitFor(() => expect(home.quickPins.hasFailed).toBe(true))
  // Must precede the retry, which would be rejected again otherwise.
  request.mockRestore()
  await act(retryFailedQueries)
  await waitFor(() => expect(home.overview).toMatchObject({ hasFailed: false, rightTotal: 0 }))
  expect(home.quickPins.hasFailed).toBe(false)

  // The change is reported while another profile is selected.
  await choose(family?._id ?? '')
  const former = home.overview.leftTotal ?? 0
  // Rules out the fallback of 0, with which the comparison with twice the amount would prove
  // nothing.
  expect(former).toBeGreaterThan(1_000_000)
  // Has to come before the switch, because spend books on the profile selected at the time of the
  // call. The family then holds two equal expenses, 200 USD in all, which gives twice the former
  // total.
  await spend(100)
  await choose(group?._id ?? '')
  await act(() => store.dispatch(onChangeTransaction(true)))
  await choose(family?._id ?? '')
  await waitFor(() => expect(home.overview.leftTotal).toBe(2 * former))

  // The group's pins were requested before the language changed, so a Vietnamese title shows that
  // they were loaded again.
  await act(() => updateCurrentUser(realm, { language: 'vi' }).then(refreshPins))
  await choose(group?._id ?? '')
  await waitFor(() => expect(home.quickPins.quickPins[1]?.title).toBe('Chuyển tiền'))
})
