/*
 * Combines the slice reducers into one reducer for the store and defines an action that replaces
 * whole slices at once. Every action runs through the slice reducers first, and the payload of a
 * restoreSlices action is then laid over their result.
 */
import { combineReducers, createAction, type UnknownAction } from '@reduxjs/toolkit'
import accountProfile from './slices/accountProfile'
import app from './slices/app'
import caching from './slices/caching'
import chat from './slices/chat'
import chatMessages from './slices/chatMessages'
import dashboard from './slices/dashboard'
import drawer from './slices/drawer'
import exchangeRate from './slices/exchangeRate'
import loading from './slices/loading'
import outbox from './slices/outbox'
import transaction from './slices/transaction'
import user from './slices/user'

const combinedReducer = combineReducers({
  app: app.reducer,
  loading: loading.reducer,
  user: user.reducer,
  chat: chat.reducer,
  accountProfile: accountProfile.reducer,
  drawer: drawer.reducer,
  exchangeRate: exchangeRate.reducer,
  chatMessages: chatMessages.reducer,
  transaction: transaction.reducer,
  caching,
  outbox: outbox.reducer,
  dashboard: dashboard.reducer,
})

export type RootState = ReturnType<typeof combinedReducer>

export const restoreSlices = createAction<Partial<RootState>>('restoreSlices')

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  const next = combinedReducer(state, action)
  // The spread is shallow: a slice in the payload replaces the current one with no merging of
  // fields, so it must be complete. Slices left out keep their state.
  return restoreSlices.match(action) ? { ...next, ...action.payload } : next
}
