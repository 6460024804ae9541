/*
 * Loads the members of the selected profile, groups them for the list and provides the actions on
 * them. A member's menu opens in a bottom sheet, and each option closes the sheet before it starts
 * its step: sharing again sends the request directly, while removal asks for confirmation first.
 * After a successful change the members are fetched again, so the list follows the server and is
 * not edited locally.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { BottomSheetProviderService, ModalProviderService } from '@/components/overlays/references'
import type { PinOption } from '@/components/SheetPanels/PinOptions'
import { showToast } from '@/components/ToastMessage/showToast'
import { MAX_MEMBER_SHARING } from '@/core/constants/memberStates'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { SharedMember } from '@/core/types/accountProfile'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'
import { useGetAccountProfileSharedAPI } from '@/data/accountProfile/useGetAccountProfileSharedAPI'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { excludeFormerMembers, getInvitedMembers, groupMembersByRelation } from './memberSections'

/** Milliseconds that the bottom sheet needs to close before the next dialog opens. */
const SHEET_CLOSE_DELAY = 400

/** Provides the members of the selected profile, and the actions to invite and remove them. */
export function useProfileSharing() {
  const { t } = useTranslate()
  const navigation = useNavigation()
  const userId = useAppSelector(getUserInfo)?._id
  // An open dialog keeps this profile id, even if the user selects another profile meanwhile.
  const profileId = useAppSelector(getSelectedAccountProfile)?._id
  const { isUserNotInProfile } = useRole()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  const { delay } = useCommonFunction()
  const { isProfileOwner, addAccountProfilePartner, removeAccountProfilePartner } =
    useAccountProfileAPI()
  // The default keeps data an array before the first response. Once a fetch has finished, an empty
  // array is what marks a failure below.
  const { data = [], isLoading, isFetchedAfterMount, refetch } = useGetAccountProfileSharedAPI()
  // Failed requests are retried automatically. Keep the error message until a retry succeeds.
  const hasFailed = isFetchedAfterMount && data.length === 0
  const [isRefreshing, setIsRefreshing] = useState(false)

  async function handleRefresh() {
    // Set only for refreshes that start here, so fetches in the background do not show the refresh
    // indicator.
    setIsRefreshing(true)
    await refetch()
    setIsRefreshing(false)
  }

  async function shareAgain({ emailAddress }: SharedMember) {
    // Without success there is neither a message nor a new fetch, and the list stays as it was.
    if (!(await addAccountProfilePartner(emailAddress ?? '', profileId))) return
    showToast({ type: 'success', text1: t('profileSharing.sharePartnerSuccessMsg') })
    // Not awaited, and separate from isRefreshing, so the list updates without an indicator.
    refetch()
  }

  // The id is renamed because userId already stands for the current user in this hook.
  async function removeMember({ emailAddress, userId: memberId }: SharedMember) {
    const partner = { email: emailAddress ?? '', memberId }
    if (await removeAccountProfilePartner(partner, profileId)) refetch()
  }

  const askToRemove = (member: SharedMember) =>
    ModalProviderService.show({
      iconName: 'warning',
      title: t('profileSharing.removePartnerConfirm'),
      labelButtonNo: t('menu.cancel'),
      labelButtonYes: t('button.yesDoIt'),
      typeButtonYesProps: 'danger',
      onPressYes: () => removeMember(member),
    })

  // After a failure isLoading follows isRefreshing, so a retry by the user shows the skeleton
  // while an automatic one leaves the error message in place. The limit for isFullMember also
  // counts pending invitations and wiped accounts, because only former members are filtered out.
  return {
    memberProfiles: groupMembersByRelation(data),
    isLoading: hasFailed ? isRefreshing : isLoading,
    isRefreshing,
    hasFailed,
    handleRefresh,
    isFullMember: excludeFormerMembers(data).length >= MAX_MEMBER_SHARING,

    // The owner's row has no menu. On other rows the profile's owner sees it, and a member sees it
    // just for people they invited themselves.
    isShowMoreAction: ({ role, inviterId }: SharedMember) =>
      role !== 'Owner' && (isProfileOwner || inviterId === userId),

    openShareOption(member: SharedMember) {
      if (isUserNotInProfile) return openLeavedRemovedModal()
      // Builds a press handler that closes the sheet, waits 400 ms and then runs the step. The
      // member is the one whose menu was opened.
      const afterSheet = (step: (member: SharedMember) => void) => () => {
        BottomSheetProviderService.close()
        delay(() => step(member), SHEET_CLOSE_DELAY)
      }
      const shareAgainOption: PinOption = {
        id: 1,
        icon: 'share_line',
        label: t('button.shareAgain'),
        onPress: afterSheet(shareAgain),
      }
      const removeOption: PinOption = {
        id: 2,
        icon: 'close',
        label: t('button.remove'),
        onPress: afterSheet(askToRemove),
      }
      // These members have no open invitation to send again, so they get the remove option alone.
      // A member in the 'Pending' state gets both options.
      const isInvitationClosed = member.state === 'Accepted' || member.state === 'AccountWiped'
      BottomSheetProviderService.show({
        type: 'pinOptions',
        labelHeader: t('profileSharing.more'),
        rightIconName: 'close',
        params: isInvitationClosed ? [removeOption] : [shareAgainOption, removeOption],
      })
    },

    /** On a tablet, opens the screen inside the current panel. */
    goToAddPartnerScreen() {
      if (isUserNotInProfile) return openLeavedRemovedModal()
      // Passes on the members who cannot be invited again. Wiped accounts are left out, so that
      // their addresses can be used for a new invitation.
      navigation.navigate(MAIN_BOTTOM_TAB_ROUTE.ADD_PARTNER, {
        familyMembers: getInvitedMembers(data),
      })
    },
  }
}
