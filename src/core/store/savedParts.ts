import * as keyValueStore from '@/core/platform/keyValueStore'
import * as protectedStore from '@/core/platform/protectedStore'
import { createDeepEqualSelector } from './createDeepEqualSelector'
import type { RootState } from './rootReducer'
import type { savedFieldValidators } from './savedFieldValidators'

/** A part of the store that is saved on the device as one entry. */
export interface SavedPart {
  entry: string
  slice: keyof typeof savedFieldValidators
  storage: typeof keyValueStore
  /** Selects the data to save. It is saved again when this function returns a different object. */
  select: (state: RootState) => object
}

const selectUser = (state: RootState) => state.user

const selectUserWithoutCredentials = createDeepEqualSelector(
  [selectUser],
  ({ accessToken, syncTrialUser, ...others }) => others,
)

const selectCredentials = createDeepEqualSelector(
  [selectUser],
  ({ accessToken, syncTrialUser }) => ({
    accessToken,
    syncTrialUser,
  }),
)

const createSlicePart = (slice: SavedPart['slice']): SavedPart => ({
  entry: `root/${slice}`,
  slice,
  storage: keyValueStore,
  select: (state) => state[slice],
})

/** The user's tokens, which are saved in protected storage. */
export const credentialsPart: SavedPart = {
  entry: 'root/credentials',
  slice: 'user',
  storage: protectedStore,
  select: selectCredentials,
}

export const savedParts: readonly SavedPart[] = [
  createSlicePart('app'),
  { ...createSlicePart('user'), select: selectUserWithoutCredentials },
  credentialsPart,
  createSlicePart('accountProfile'),
  createSlicePart('exchangeRate'),
  createSlicePart('chatMessages'),
]
