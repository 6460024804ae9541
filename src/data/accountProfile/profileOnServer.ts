import { showToast } from '@/components/ToastMessage/showToast'
import { client } from '@/core/server/client'
import type { RequestExtensions } from '@/core/server/extensions'
import type { VariablesOf } from '@/core/server/graphql'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getAccountProfiles } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { removeAccountProfile, updateAccountProfiles } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { ProfileChanges, ProfileSetting, ProfileType } from '@/core/types/accountProfile'
import { reportFailure } from '@/data/shared/reportFailure'
import { runWithLoadingOverlay } from '@/data/shared/runWithLoadingOverlay'
import { sendEdit } from '@/data/shared/sendEdit'
import { getCurrentScreenKey, goBackFromScreen } from '@/data/shared/useCommonFunction'
import { createServerProfile } from './createServerProfile'
import { REMOVE_PROFILE, UPDATE_ACCOUNT_PROFILE } from './documents'
import { getPublicUrl } from './getPublicUrl'
import { navigateCongratulation } from './navigateCongratulation'
import { pickProfileSettings } from './pickProfileSettings'
import { addProfileToTopOfList } from './profileList'
import { toAccountProfile } from './toAccountProfile'

/** Creates a profile on the server for the signed-in user, and opens the congratulation screen. */
export async function addNewPremiumProfile(
  profileType: Exclude<ProfileType, 'PERSONAL'>,
  fromAuthStack: boolean,
) {
  const user = getUserInfo(store.getState())
  if (!user) return
  const screen = getCurrentScreenKey()
  try {
    await runWithLoadingOverlay(async () => {
      const profile = await createServerProfile(user, profileType)
      // The loading overlay closes after a timeout, so the user may have signed out or opened another screen by now.
      if (getUserInfo(store.getState())?._id !== user._id) return
      const isSameScreen = getCurrentScreenKey() === screen
      addProfileToTopOfList(profile, user._id)
      if (isSameScreen) await navigateCongratulation(profile._id, fromAuthStack)
      else
        showToast({
          type: 'success',
          text1: TranslateService.translate('toast.addNewProfileSuccess'),
        })
    })
  } catch (error) {
    reportFailure('addNewPremiumProfile', error)
  }
}

type Variables = VariablesOf<typeof UPDATE_ACCOUNT_PROFILE>

/** Derived from both types, so that the compiler reports a profile setting that the GraphQL document does not send. */
type SentSettings = { [Setting in ProfileSetting]?: Variables[Setting] }

/** Saves settings on the server. Returns the latest version of the profile. */
async function requestUpdate(id: string, settings: SentSettings, extensions: RequestExtensions) {
  const previousProfiles = getAccountProfiles(store.getState())
  const answer = await client.request(UPDATE_ACCOUNT_PROFILE, { id, ...settings }, extensions)
  // If the profile list changed during the request, the answer may be outdated. Request the profile again with an
  // update that contains no settings.
  const isLatest = getAccountProfiles(store.getState()) === previousProfiles
  return isLatest ? answer : client.request(UPDATE_ACCOUNT_PROFILE, { id })
}

/** Changes settings of a profile on the server. Returns whether they were saved. */
export async function updateAccountProfile(
  changes: ProfileChanges,
  profileId = getSelectedProfileId(),
) {
  try {
    const avatar = getPublicUrl(changes.avatar)
    const settings: SentSettings = pickProfileSettings({ ...changes, avatar })
    const { updateAccountProfile: answer } = await sendEdit({
      record: `profile/${profileId}`,
      changes: settings,
      request: (fields, extensions) => requestUpdate(profileId, fields, extensions),
    })
    const user = getUserInfo(store.getState())
    if (answer && user) store.dispatch(updateAccountProfiles(toAccountProfile(answer, user._id)))
    return true
  } catch (error) {
    reportFailure('updateAccountProfile.onSettled', error)
    return false
  }
}

/** Deletes a profile for all its members. Returns whether it was deleted. */
export async function removePremiumProfile(profileId = getSelectedProfileId()) {
  const screen = getCurrentScreenKey()
  try {
    const { removeAccountProfile: result } = await sendEdit({
      record: `profile/${profileId}`,
      changes: { isDeleted: true },
      request: (_fields, extensions) =>
        client.request(REMOVE_PROFILE, { id: profileId }, extensions),
      // If the server deleted the profile but its answer was lost, a retry would fail because the profile no longer
      // exists.
      retry: false,
    })
    if (!result?.isSuccess) throw new Error('The server has deleted nothing')
    store.dispatch(removeAccountProfile([{ _id: profileId }]))
    return true
  } catch (error) {
    if (error instanceof Error && error.message.includes('accountProfile not found')) {
      showToast({
        type: 'error',
        text1: TranslateService.translate('toast.accountProfileNotFound'),
      })
    } else {
      reportFailure('removePremiumProfile', error)
    }
    goBackFromScreen(screen)
    return false
  }
}
