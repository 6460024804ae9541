import { useEffect, useEffectEvent } from 'react'
import { DIALOG_DEFAULTS } from '@/components/ModalProvider/dialogOptions'
import { ModalProviderService } from '@/components/overlays/references'
import { trialUserId } from '@/core/constants'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { leaveRecordsToGuest, setGuestsAccountId } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { runAfterInteractions } from '@/core/utils/runAfterInteractions'
import { syncLocalProfiles } from '@/data/accountProfile/profileList'
import { reportFailure } from '@/data/shared/reportFailure'
import { findGuestProfile, moveGuestRecords } from '@/data/user/moveGuestRecords'
import { showMovedRecords } from '@/data/user/showMovedRecords'

/**
 * Asks signed-in users whether to move a guest's records to their account. This only happens if the guest's
 * records are waiting for another account, which may never be used, for example after a typing error in the
 * e-mail address. Asks again at the next start until the user answers.
 */
export function useAskToMoveGuestRecords() {
  const realm = useRealm()
  const accountId = useAppSelector(getUserInfo)?._id

  async function moveRecords(id: string) {
    try {
      const guestProfile = findGuestProfile(realm)
      await moveGuestRecords(realm, id)
      store.dispatch(setGuestsAccountId(null))
      syncLocalProfiles(realm)
      showMovedRecords(realm, guestProfile?._id)
    } catch (error) {
      reportFailure('useAskToMoveGuestRecords.moveRecords', error)
    }
  }

  const askAboutRecords = useEffectEvent(() => {
    const { guestsAccountId, accountsWithoutGuestRecords = [] } = store.getState().user
    if (!accountId || !guestsAccountId) return
    const isKnown = [trialUserId, guestsAccountId, ...accountsWithoutGuestRecords].includes(
      accountId,
    )
    const isGuests = ({ userId }: { userId: string }) => userId === trialUserId
    if (isKnown || !realm.all(TransactionsCollection).some(isGuests)) return

    const { translate } = TranslateService
    ModalProviderService.show({
      ...DIALOG_DEFAULTS,
      iconName: 'warning',
      title: translate('modal.guestRecords'),
      content: translate('modal.guestRecordsContent'),
      labelButtonNo: translate('button.leaveRecords'),
      labelButtonYes: translate('button.moveRecords'),
      isDisableBackdropPress: true,
      onPressNo: () => store.dispatch(leaveRecordsToGuest(accountId)),
      onPressYes: () => moveRecords(accountId),
    })
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: asks each user who signs in
  useEffect(() => runAfterInteractions(() => askAboutRecords()), [accountId])
}
