/*
 * Renders a small component under `RealmProvider` and checks what it shows after writes. The
 * component hands its database to the tests through a shared variable, so `start` must finish
 * before a test writes. One test covers re-rendering, the other the request for persistent storage
 * across a close and a second opening.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { canStoreData, requestPersistentStorage } from '@/core/platform/persistentStorage'
import { AccountProfilesCollection } from './collections/AccountProfilesCollection'
import { ExchangeRateCollection } from './collections/ExchangeRateCollection'
import { TagCollection } from './collections/TagCollection'
import type { Database } from './Database'
import { RealmProvider, useObject, useRealm, useRealmQuery } from './RealmProvider'

jest.mock('@/core/platform/persistentStorage', () => ({
  canStoreData: jest.fn(async () => true),
  requestPersistentStorage: jest.fn(),
}))

/**
 * Assigned on each render of `Rates`, so after a second `start` it refers to the newly opened
 * database.
 */
let realm: Database
let renderCount: number

function Rates() {
  realm = useRealm()
  const rates = useRealmQuery(ExchangeRateCollection)
  // Hooks must run on every render, so the lookup also happens while there are no rates.
  const first = useObject(ExchangeRateCollection, rates[0]?._id ?? '')
  renderCount += 1
  return <Text>{`${rates.map(({ code }) => code).join()} ${first?.value}`}</Text>
}

async function start() {
  const { unmount } = await render(
    <RealmProvider fallback={<Text>opening</Text>}>
      <Rates />
    </RealmProvider>,
  )
  // The fallback does not match this pattern. It matches once the database is open and there is no
  // first rate.
  await screen.findByText(/undefined/)
  return unmount
}

it('renders again when its own records change', async () => {
  renderCount = 0
  await start()

  await act(() =>
    realm.write(() => {
      for (const code of ['USD', 'VND']) {
        realm.create(ExchangeRateCollection, ExchangeRateCollection.generate({ code, value: 1 }))
      }
    }),
  )
  screen.getByText('USD,VND 1')

  const renderCountBefore = renderCount
  await act(() =>
    realm.write(() =>
      realm.create(
        TagCollection,
        TagCollection.generate({
          name: 'coffee',
          type: 'CUSTOM',
          transactionType: 'EXPENSE',
          language: 'en',
          createdAt: new Date(),
        }),
      ),
    ),
  )
  // The write notifies every subscriber, but the rates table returns the same array and record as
  // before, so React skips the render.
  expect(renderCount).toBe(renderCountBefore)

  await act(() => realm.write(() => realm.deleteAll()))
  screen.getByText(' undefined')
})

it.each([
  ['the disk', true],
  ['a browser that cannot store data', false],
])('with %s, requests persistent storage as soon as there is a profile', async (_, canStore) => {
  jest.mocked(canStoreData).mockResolvedValue(canStore)
  // Clears the calls counted in the previous case.
  jest.mocked(requestPersistentStorage).mockClear()
  const stop = await start()
  expect(requestPersistentStorage).not.toHaveBeenCalled()
  const profile = AccountProfilesCollection.generate({
    profileType: 'PERSONAL',
    members: [{ userId: 'an' }],
    name: 'Mine',
    currencies: [],
  })
  await act(() => realm.write(() => realm.create(AccountProfilesCollection, profile)))
  expect(requestPersistentStorage).toHaveBeenCalledTimes(1)

  await stop()
  await start()
  expect(realm.all(AccountProfilesCollection)).toMatchObject([{ name: 'Mine' }])
  // The second opening finds the stored profile at once and asks again without any write.
  expect(requestPersistentStorage).toHaveBeenCalledTimes(2)
})
