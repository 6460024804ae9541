import { showToast } from '@/components/ToastMessage/showToast'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { Database } from '@/core/database/Database'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getCurrentUserId, getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { findLocalProfiles } from '@/data/accountProfile/localProfiles'

/**
 * Names the profile that contains a guest's former transactions if an account has taken it over. An older account opens
 * with another profile, so the transactions would seem lost.
 */
export function showMovedRecords(realm: Database, guestProfileId: string | undefined) {
  const state = store.getState()
  const accountId = getCurrentUserId(state)
  const profile = findLocalProfiles(realm, accountId).find(({ _id }) => _id === guestProfileId)
  // After resetting the password of an account, the guest still has to sign in to it.
  const isSignedIn = getUserInfo(state)?._id === accountId
  const isOpen = isSignedIn && getSelectedAccountProfile(state)?._id === guestProfileId
  const hasTransactions = realm
    .all(TransactionsCollection)
    .some(({ accountProfileId }) => accountProfileId === guestProfileId)
  if (!profile || isOpen || !hasTransactions) return
  const text1 = TranslateService.translate('toast.recordsMoved', { name: profile.name })
  showToast({ type: 'success', text1, visibilityTime: 6000 })
}
