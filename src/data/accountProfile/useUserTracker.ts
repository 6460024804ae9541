import { onlineManager } from '@tanstack/react-query'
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
import { LoggerService } from '@/core/utils/logger'
import { getPendingFields } from '@/data/shared/sendEdit'
import { sendUserEdits } from '@/data/user/editUser'
import { getUserProfile } from '@/data/user/getUserProfile'
import { useUserByDDP } from '@/data/user/useUserByDDP'
import { settleNewProfile } from './createServerProfile'
import { isShared } from './membership'
import { reconcileProfiles } from './reconcileProfiles'
import { useGetAccountProfileSharedAPI } from './useGetAccountProfileSharedAPI'

/**
 * Keeps the profile list in step with the server while somebody works in the app, and what hangs on
 * the selected profile and on the user's language.
 */
export function useUserTracker() {
  const user = useAppSelector(getUserInfo)
  const selected = useAppSelector(getSelectedAccountProfile)
  useLiveProfiles()
  useOpenChooser()
  usePendingUserEdits(user?._id)

  // Those of a profile that has just been selected are asked for without that.
  const { refetch } = useGetAccountProfileSharedAPI()
  const askedId = useRef<string>(undefined)
  useEffect(() => {
    if (isShared(selected) && selected?._id === askedId.current) refetch()
    askedId.current = selected?._id
  }, [selected, refetch])

  const language = user?.language
  useEffect(() => {
    if (language && language !== TranslateService.language()) TranslateService.set(language)
  }, [language])

  const dispatch = useAppDispatch()
  const { rememberProfile } = useUserByDDP()
  const selectedId = selected?._id
  const rememberSelection = useEffectEvent((profileId?: string) => {
    dispatch(setGroupMembers([]))
    if (profileId) settleNewProfile(profileId)
    const remembered = user?.profile?.latestActiveAccountProfileId
    if (profileId && profileId !== remembered) rememberProfile(profileId)
  })
  useEffect(() => rememberSelection(selectedId), [selectedId])
}

function useLiveProfiles() {
  const userId = useAppSelector(getUserInfo)?._id
  const isLoadingRoot = useAppSelector(getLoadingRoot)
  const { isPaidRoleByUser } = useRole()
  const isReady = useSubscription('accountProfile', isPaidRoleByUser ? [userId] : null)
  const live = useLiveCollection<AccountProfile & LiveDocument>('account_profiles')
  const lastSeen = useRef<typeof live>(null)

  useEffect(() => {
    // Operations that make, join and leave profiles hold the overlay on and bring the list up to date
    // themselves. What was live before them says nothing about it any more.
    if (!userId || !isReady || isLoadingRoot || live === lastSeen.current) return
    lastSeen.current = live
    reconcileProfiles(live, userId)
  }, [live, isReady, isLoadingRoot, userId])
}

/** Sends edits of the account that are pending as soon as there is a connection, and shows what has become of them. */
function usePendingUserEdits(userId = '') {
  useEffect(() => {
    async function send() {
      const isPending = getPendingFields(`user/${userId}`, userId).length > 0
      await sendUserEdits(userId)
      // Another device may have made a later edit, which stays.
      if (isPending) await getUserProfile()
    }
    const trySending = () =>
      send().catch((error) =>
        LoggerService({ funcName: 'useUserTracker.usePendingUserEdits', text: error }),
      )
    trySending()
    return onlineManager.subscribe((isOnline) => {
      if (isOnline) trySending()
    })
  }, [userId])
}

/** The profile chooser draws the list that it was opened with. */
function useOpenChooser() {
  const profiles = useAppSelector(getAccountProfiles)
  useEffect(() => {
    if (ModalAccountProfileProviderRef.current?.isVisible) {
      ModalAccountProfileProviderService.update(profiles)
    }
  }, [profiles])
}
