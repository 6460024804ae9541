import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react'
import { canStoreData, requestPersistentStorage } from '@/core/platform/persistentStorage'
import { AccountProfilesCollection } from './collections/AccountProfilesCollection'
import { Database } from './Database'
import type { StoredRecord } from './logStorage'
import { openMemoryStorage } from './openMemoryStorage'
import { openStorage } from './openStorage'
import { realmConfig } from './realmConfig'
import type { Collection } from './schema'

const RealmContext = createContext<Database | undefined>(undefined)

interface RealmProviderProps {
  /** Rendered until the database is open. */
  fallback: ReactNode
  children: ReactNode
}

async function openRealm() {
  const canStore = await canStoreData()
  const realm = await Database.open(realmConfig, canStore ? openStorage : openMemoryStorage)
  requestPersistenceForProfile(realm)
  return realm
}

/**
 * Asks the browser not to delete the app's data as soon as a local profile exists. The records of a local
 * profile are stored only on this device.
 */
function requestPersistenceForProfile(realm: Database) {
  const stopWatching = realm.subscribe(checkForProfile)

  function checkForProfile() {
    if (realm.all(AccountProfilesCollection).length === 0) return
    stopWatching()
    requestPersistentStorage()
  }
  checkForProfile()
}

export function RealmProvider({ fallback, children }: RealmProviderProps) {
  const [realm, setRealm] = useState<Database>()

  useEffect(() => {
    let isMounted = true
    const opening = openRealm()
    opening.then(
      (opened) => {
        if (isMounted) setRealm(opened)
      },
      // An error that is thrown while rendering reaches the error boundary and the crash report.
      (error) =>
        setRealm(() => {
          throw error
        }),
    )
    return () => {
      isMounted = false
      opening.then(
        (opened) => opened.close(),
        () => undefined,
      )
    }
  }, [])

  return realm ? <RealmContext value={realm}>{children}</RealmContext> : fallback
}

/**
 * Returns the open database for event handlers. To render records, use `useRealmQuery` or `useObject`, which
 * update the component when records change.
 */
export function useRealm(): Database {
  const realm = use(RealmContext)
  if (!realm) throw new Error('useRealm needs a RealmProvider above it')
  return realm
}

/** Returns the records of a collection, and re-renders the component when one of them changes. */
export function useRealmQuery<Item extends StoredRecord>(collection: Collection<Item, never>) {
  const realm = useRealm()
  return useSyncExternalStore(realm.subscribe, () => realm.all(collection))
}

/** Returns a record, and re-renders the component when it changes. */
export function useObject<Item extends StoredRecord>(
  collection: Collection<Item, never>,
  id: string,
) {
  const realm = useRealm()
  return useSyncExternalStore(realm.subscribe, () => realm.get(collection, id))
}
