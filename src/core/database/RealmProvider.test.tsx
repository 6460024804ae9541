import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { keepsData, requestLastingStorage } from '@/core/platform/lastingStorage'
import { AccountProfilesCollection } from './collections/AccountProfilesCollection'
import { ExchangeRateCollection } from './collections/ExchangeRateCollection'
import { TagCollection } from './collections/TagCollection'
import type { Database } from './Database'
import { RealmProvider, useObject, useRealm, useRealmQuery } from './RealmProvider'

jest.mock('@/core/platform/lastingStorage', () => ({
  keepsData: jest.fn(async () => true),
  requestLastingStorage: jest.fn(),
}))

let realm: Database
let renderCount: number

function Rates() {
  realm = useRealm()
  const rates = useRealmQuery(ExchangeRateCollection)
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
  expect(renderCount).toBe(renderCountBefore)

  await act(() => realm.write(() => realm.deleteAll()))
  screen.getByText(' undefined')
})

it.each([
  ['the disk', true],
  ['a browser that cannot store data', false],
])('with %s, requests persistent storage as soon as there is a profile', async (_, canStore) => {
  jest.mocked(keepsData).mockResolvedValue(canStore)
  jest.mocked(requestLastingStorage).mockClear()
  const stop = await start()
  expect(requestLastingStorage).not.toHaveBeenCalled()
  const profile = AccountProfilesCollection.generate({
    profileType: 'PERSONAL',
    members: [{ userId: 'an' }],
    name: 'Mine',
    currencies: [],
  })
  await act(() => realm.write(() => realm.create(AccountProfilesCollection, profile)))
  expect(requestLastingStorage).toHaveBeenCalledTimes(1)

  await stop()
  await start()
  expect(realm.all(AccountProfilesCollection)).toMatchObject([{ name: 'Mine' }])
  expect(requestLastingStorage).toHaveBeenCalledTimes(2)
})
