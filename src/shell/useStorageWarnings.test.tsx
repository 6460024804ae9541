/*
 * Simulates several starts of the app in one browser and checks when the hook reports lost
 * records. Each start mounts the hook, reads the screen, optionally writes and unmounts again. The
 * database and `storedItems` carry over from one start to the next, also between the two tests, so
 * the order of the calls matters.
 */
import { act, render, screen } from '@testing-library/react-native'
import { ModalProvider } from '@/components/ModalProvider/ModalProvider'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { useRealm } from '@/core/database/RealmProvider'
import { realmConfig } from '@/core/database/realmConfig'
import { flushCallbacks } from '@/test/flushCallbacks'
import { Providers } from '@/test/Providers'
import { useStorageWarnings } from './useStorageWarnings.web'

/** The contents of `localStorage`. */
const storedItems = new Map<string, string>()

beforeAll(() => {
  Object.assign(globalThis, {
    localStorage: {
      getItem: (key: string) => storedItems.get(key) ?? null,
      setItem: (key: string, value: string) => storedItems.set(key, value),
      removeItem: (key: string) => storedItems.delete(key),
    },
  })
})

let realm: Database

function Shell() {
  useStorageWarnings()
  realm = useRealm()
  return <ModalProvider />
}

/** Opens and closes the app. Returns whether it reported a loss of records. */
async function openApp(write?: () => void) {
  const { unmount } = await render(<Shell />, { wrapper: Providers })
  // The hook looks for a loss only after `canStoreData` has resolved, so the text cannot be
  // expected right after rendering.
  await flushCallbacks()
  const isLossReported = screen.queryByText('Your browser has deleted your records') !== null
  if (write) await act(() => realm.write(write))
  await unmount()
  return isLossReported
}

const addProfile = () =>
  realm.create(
    AccountProfilesCollection,
    AccountProfilesCollection.generate({
      profileType: 'PERSONAL',
      members: [],
      name: 'Personal Profile',
      currencies: [],
    }),
  )

async function loseRecords() {
  // Opens the database separately while no hook is subscribed, so the mark stays although the
  // profile is gone.
  const records = await Database.open(realmConfig, openStorage)
  await records.write(() => records.deleteAll())
  await records.close()
}

test('reports once that the browser has deleted the records', async () => {
  expect([await openApp(addProfile), await openApp()]).toEqual([false, false])
  await loseRecords()
  // The first start finds the mark without a profile. It then removes the mark, so the second
  // start reports nothing.
  expect([await openApp(), await openApp()]).toEqual([true, false])
})

test('reports nothing if the user has deleted the records', async () => {
  await openApp(addProfile)
  // Here the hook is subscribed during the deletion and removes the mark, so the next start sees
  // no loss.
  await openApp(() => realm.deleteAll())
  expect(await openApp()).toBe(false)
})
