/*
 * Mounts the hook for browsers once per simulated visit and reads from the screen whether a loss
 * is told. The database and the `kept` map outlive a visit, so each result depends on what the
 * earlier visits left behind. A loss is staged by emptying the database while no hook is mounted,
 * which leaves the mark in place.
 */
import { act, render, screen } from '@testing-library/react-native'
import { ModalProvider } from '@/components/ModalProvider/ModalProvider'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { Database } from '@/core/database/Database'
import { useRealm } from '@/core/database/RealmProvider'
import { realmConfig } from '@/core/database/realmConfig'
import { openStorage } from '@/core/database/storage'
import { Providers } from '@/test/Providers'
import { settle } from '@/test/settle'
import { useStorageNotice } from './useStorageNotice.web'

/** What a browser keeps beside its databases. */
const kept = new Map<string, string>()

beforeAll(() => {
  Object.assign(globalThis, {
    localStorage: {
      getItem: (key: string) => kept.get(key) ?? null,
      setItem: (key: string, value: string) => kept.set(key, value),
      removeItem: (key: string) => kept.delete(key),
    },
  })
})

/**
 * Set on each render of `Shell`, so a `write` callback must read it when it runs, not before.
 */
let realm: Database

function Shell() {
  useStorageNotice()
  realm = useRealm()
  return <ModalProvider />
}

/** Opens the app for a moment, and answers whether it tells of a loss. */
async function visit(write?: () => void) {
  const { unmount } = await render(<Shell />, { wrapper: Providers })
  await settle()
  const isTold = screen.queryByText('Your browser has deleted your records') !== null
  // Runs while the hook is still mounted, so that its subscription updates the mark.
  if (write) await act(() => realm.write(write))
  await unmount()
  return isTold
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
  const records = await Database.open(realmConfig, openStorage)
  await records.write(() => records.deleteAll())
  await records.close()
}

test('whose records the browser has thrown away is told so once', async () => {
  expect([await visit(addProfile), await visit()]).toEqual([false, false])
  await loseRecords()
  // The first of these visits finds the mark but no profile, tells of the loss and removes the
  // mark. The second therefore has nothing to tell.
  expect([await visit(), await visit()]).toEqual([true, false])
})

test('who has deleted the records is told nothing', async () => {
  await visit(addProfile)
  // Deleting under a mounted hook removes the mark too.
  await visit(() => realm.deleteAll())
  expect(await visit()).toBe(false)
})
