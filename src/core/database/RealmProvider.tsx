import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react'
import { keepsData, requestLastingStorage } from '@/core/platform/lastingStorage'
import { AccountProfilesCollection } from './collections/AccountProfilesCollection'
import { Database } from './Database'
import type { StoredRecord } from './log'
import { openMemoryStorage } from './memoryStorage'
import { realmConfig } from './realmConfig'
import type { Collection } from './schema'
import { openStorage } from './storage'

const RealmContext = createContext<Database | undefined>(undefined)

interface RealmProviderProps {
  /** Drawn until the database is open. */
  fallback: ReactNode
  children: ReactNode
}

async function openRealm() {
  const isKept = await keepsData()
  const realm = await Database.open(realmConfig, isKept ? openStorage : openMemoryStorage)
  protectFirstProfile(realm)
  return realm
}

/** The profiles of the device exist nowhere else: from the first one on, its records are to last. */
function protectFirstProfile(realm: Database) {
  const stopWatching = realm.subscribe(protect)

  function protect() {
    if (realm.all(AccountProfilesCollection).length === 0) return
    stopWatching()
    requestLastingStorage()
  }
  protect()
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
      // Thrown while drawing, it reaches the error boundary and the crash report.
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
 * The open database, for handlers and callbacks. What a screen draws comes from `useRealmQuery` and
 * `useObject`: read straight from the database while drawing, it would not change with the records.
 */
export function useRealm(): Database {
  const realm = use(RealmContext)
  if (!realm) throw new Error('useRealm needs a RealmProvider above it')
  return realm
}

/** The records of a collection; the component draws again whenever one of them changes. */
export function useRealmQuery<Kept extends StoredRecord>(collection: Collection<Kept, never>) {
  const realm = useRealm()
  return useSyncExternalStore(realm.subscribe, () => realm.all(collection))
}

/** One record; the component draws again whenever it changes. */
export function useObject<Kept extends StoredRecord>(
  collection: Collection<Kept, never>,
  id: string,
) {
  const realm = useRealm()
  return useSyncExternalStore(realm.subscribe, () => realm.get(collection, id))
}
