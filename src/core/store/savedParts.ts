import * as keyValueStore from '@/core/platform/keyValueStore'
import * as protectedStore from '@/core/platform/protectedStore'
import { createDeepEqualSelector } from './createDeepEqualSelector'
import type { RootState } from './rootReducer'
import type { savedKinds } from './savedKinds'

/** A part of the store that outlives the app's process, in an entry of its own. */
export interface SavedPart {
  entry: string
  slice: keyof typeof savedKinds
  storage: typeof keyValueStore
  /** Gives the same object until the part changes. */
  select: (state: RootState) => object
}

const selectUser = (state: RootState) => state.user

const getSession = createDeepEqualSelector(
  [selectUser],
  ({ accessToken, syncTrialUser, ...session }) => session,
)

const getCredentials = createDeepEqualSelector([selectUser], ({ accessToken, syncTrialUser }) => ({
  accessToken,
  syncTrialUser,
}))

const whole = (slice: SavedPart['slice']): SavedPart => ({
  entry: `root/${slice}`,
  slice,
  storage: keyValueStore,
  select: (state) => state[slice],
})

/** What lets a device act as the user. */
export const credentials: SavedPart = {
  entry: 'root/credentials',
  slice: 'user',
  storage: protectedStore,
  select: getCredentials,
}

export const savedParts: readonly SavedPart[] = [
  whole('app'),
  { ...whole('user'), select: getSession },
  credentials,
  whole('accountProfile'),
  whole('exchangeRate'),
  whole('chatMessages'),
]
