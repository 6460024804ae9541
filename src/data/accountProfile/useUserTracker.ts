import { useEffect, useEffectEvent, useRef } from 'react'
import {
  ModalAccountProfileProviderRef,
  ModalAccountProfileProviderService,
} from '@/components/overlays/references'
import type { LiveDocument } from '@/core/server/ddp/LiveDocuments'
import { useLiveCollection } from '@/core/server/useLiveCollection'
import { useSubscription } from '@/core/server/useSubscription'
import { useRole } from '@/core/session/useRole'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import {
  getAccountProfiles,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { getLoadingRoot } from '@/core/store/selectors/loading'
import { getUserInfo } from '@/core/store/selectors/user'
import { setGroupMembers } from '@/core/store/slices/accountProfile'
import TranslateService from '@/core/translation/TranslateService'
import type { AccountProfile } from '@/core/types/accountProfile'
import { refreshPins } from '@/data/pinPage/refreshPins'
import { useRefreshAccount } from '@/data/user/useRefreshAccount'
import { useUserByDDP } from '@/data/user/useUserByDDP'
import { removePendingProfileCreation } from './createServerProfile'
import { isSharedProfile } from './membership'
import { syncServerProfiles } from './syncServerProfiles'
import { useGetAccountProfileSharedAPI } from './useGetAccountProfileSharedAPI'

/**
 * Keeps the account, the profile list and the members of the selected profile up to date with the server. Also saves
 * pending edits of the account, and which profile is selected.
 */
export function useUserTracker() {
  const user = useAppSelector(getUserInfo)
  const selected = useAppSelector(getSelectedAccountProfile)
  useLiveProfiles()
  useUpdateOpenChooser()
  useRefreshAccount()

  // Reload the members when the selected profile changes on the server. When the user selects another profile, the
  // query reloads them by itself.
  const { refetch } = useGetAccountProfileSharedAPI()
  const previousId = useRef<string>(undefined)
  useEffect(() => {
    if (isSharedProfile(selected) && selected?._id === previousId.current) refetch()
    previousId.current = selected?._id
  }, [selected, refetch])

  const language = user?.language
  useEffect(() => {
    if (!language || language === TranslateService.language()) return
    TranslateService.set(language)
    // The server translates the titles of the default pins.
    refreshPins()
  }, [language])

  const dispatch = useAppDispatch()
  const { rememberProfile } = useUserByDDP()
  const selectedId = selected?._id
  const saveSelection = useEffectEvent((profileId?: string) => {
    dispatch(setGroupMembers([]))
    if (profileId) removePendingProfileCreation(profileId)
    const savedId = user?.profile?.latestActiveAccountProfileId
    if (profileId && profileId !== savedId) rememberProfile(profileId)
  })
  useEffect(() => saveSelection(selectedId), [selectedId])
}

function useLiveProfiles() {
  const userId = useAppSelector(getUserInfo)?._id
  const isLoadingRoot = useAppSelector(getLoadingRoot)
  const { isPaidRoleByUser } = useRole()
  const isReady = useSubscription('accountProfile', isPaidRoleByUser ? [userId] : null)
  const live = useLiveCollection<AccountProfile & LiveDocument>('account_profiles')
  const previousLive = useRef<typeof live>(null)

  useEffect(() => {
    // While the loading overlay is shown, the user is creating, joining or leaving a profile. That operation updates
    // the list itself, and the live profiles may be outdated.
    if (!userId || !isReady || isLoadingRoot || live === previousLive.current) return
    previousLive.current = live
    syncServerProfiles(live, userId)
  }, [live, isReady, isLoadingRoot, userId])
}

/** Updates the open profile chooser whenever the profile list changes. */
function useUpdateOpenChooser() {
  const profiles = useAppSelector(getAccountProfiles)
  useEffect(() => {
    if (ModalAccountProfileProviderRef.current?.isVisible) {
      ModalAccountProfileProviderService.update(profiles)
    }
  }, [profiles])
}
