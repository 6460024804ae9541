import { showToast } from '@/components/ToastMessage/showToast'
import { client } from '@/core/server/client'
import type { Extensions } from '@/core/server/extensions'
import type { VariablesOf } from '@/core/server/graphql'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getAccountProfiles } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { removeAccountProfile, updateAccountProfiles } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { ProfileChanges, ProfileSetting, ProfileType } from '@/core/types/accountProfile'
import { reportFailure } from '@/data/shared/reportFailure'
import { sendEdit } from '@/data/shared/sendEdit'
import { underLoadingOverlay } from '@/data/shared/underLoadingOverlay'
import { leaveScreen, presentScreen } from '@/data/shared/useCommonFunction'
import { createServerProfile } from './createServerProfile'
import { REMOVE_PROFILE, UPDATE_ACCOUNT_PROFILE } from './documents'
import { navigateCongratulation } from './navigateCongratulation'
import { showFirst } from './profileList'
import { publicAddress } from './publicAddress'
import { settingsOf } from './settingsOf'
import { toAccountProfile } from './toAccountProfile'

/** Creates a profile on the server for the signed-in user, and opens the congratulation screen. */
export async function addNewPremiumProfile(
  profileType: Exclude<ProfileType, 'PERSONAL'>,
  fromAuthStack: boolean,
) {
  const user = getUserInfo(store.getState())
  if (!user) return
  const screen = presentScreen()
  try {
    await underLoadingOverlay(async () => {
      const profile = await createServerProfile(user, profileType)
      // The overlay closes after a while, so the user may have signed out or opened another screen by now.
      if (getUserInfo(store.getState())?._id !== user._id) return
      const isSameScreen = presentScreen() === screen
      showFirst(profile, user._id)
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

/** The settings as the GraphQL document sends them. A setting that the document lacks does not compile. */
type SentSettings = { [Setting in ProfileSetting]?: Variables[Setting] }

/** Sends settings of a profile. Returns the latest version of the profile on the server. */
async function requestUpdate(id: string, settings: SentSettings, extensions: Extensions) {
  const previousProfiles = getAccountProfiles(store.getState())
  const answer = await client.request(UPDATE_ACCOUNT_PROFILE, { id, ...settings }, extensions)
  // The list has changed since the request, so the answer may be outdated. An update without settings only reads.
  const isLatest = getAccountProfiles(store.getState()) === previousProfiles
  return isLatest ? answer : client.request(UPDATE_ACCOUNT_PROFILE, { id })
}

/** Changes settings of a profile on the server. Returns whether they were saved. */
export async function updateAccountProfile(changes: ProfileChanges, id = selectedProfileId()) {
  try {
    const avatar = publicAddress(changes.avatar)
    const settings: SentSettings = settingsOf({ ...changes, avatar })
    const { updateAccountProfile: answer } = await sendEdit({
      record: `profile/${id}`,
      changes: settings,
      request: (fields, extensions) => requestUpdate(id, fields, extensions),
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
export async function removePremiumProfile(_id = selectedProfileId()) {
  const screen = presentScreen()
  try {
    const { removeAccountProfile: result } = await sendEdit({
      record: `profile/${_id}`,
      changes: { isDeleted: true },
      request: (_fields, extensions) => client.request(REMOVE_PROFILE, { id: _id }, extensions),
      // After a lost answer, a retry would report that the profile was not found.
      retry: false,
    })
    if (!result?.isSuccess) throw new Error('The server has deleted nothing')
    store.dispatch(removeAccountProfile([{ _id }]))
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
    leaveScreen(screen)
    return false
  }
}
