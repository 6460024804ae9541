import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { ExchangeRateCollection } from './collections/ExchangeRateCollection'
import { TagCollection } from './collections/TagCollection'
import type { Database } from './Database'
import { RealmProvider, useObject, useRealm, useRealmQuery } from './RealmProvider'

let realm: Database
let draws: number

function Rates() {
  realm = useRealm()
  const rates = useRealmQuery(ExchangeRateCollection)
  const first = useObject(ExchangeRateCollection, rates[0]?._id ?? '')
  draws += 1
  return <Text>{`${rates.map(({ code }) => code).join()} ${first?.value}`}</Text>
}

it('draws the records as they are, through the deletion of everything', async () => {
  draws = 0
  await render(
    <RealmProvider fallback={<Text>opening</Text>}>
      <Rates />
    </RealmProvider>,
  )
  await screen.findByText(' undefined')

  await act(() =>
    realm.write(() => {
      for (const code of ['USD', 'VND']) {
        realm.create(ExchangeRateCollection, ExchangeRateCollection.generate({ code, value: 1 }))
      }
    }),
  )
  screen.getByText('USD,VND 1')

  const drawsBefore = draws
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
  expect(draws).toBe(drawsBefore)

  await act(() => realm.write(() => realm.deleteAll()))
  screen.getByText(' undefined')
})
