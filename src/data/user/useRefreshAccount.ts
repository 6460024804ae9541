import { onlineManager } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import type { LiveDocument } from '@/core/server/ddp/LiveDocuments'
import { useLiveCollection } from '@/core/server/useLiveCollection'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import type { UserInfo } from '@/core/types/user'
import { LoggerService } from '@/core/utils/logger'
import { sendPendingAccountEdits } from './editAccount'
import { getUserProfile } from './getUserProfile'

type LiveUser = LiveDocument & Pick<UserInfo, 'profile' | 'language'>

/**
 * Whether the name, the picture or the language was changed on another device. Some servers do not publish the
 * language.
 */
const isOutdated = (user: UserInfo | null, { profile, language }: LiveUser) =>
  user?.profile?.name !== profile?.name ||
  user?.profile?.profile_pic !== profile?.profile_pic ||
  (language !== undefined && user?.language !== language)

/**
 * Keeps the account's name, picture and language the same on all of the user's devices. Loads the account when the app
 * starts, when the connection returns, and when another device has changed the account. Sends pending edits first.
 */
export function useRefreshAccount() {
  const user = useAppSelector(getUserInfo)
  const { isPaidRoleByUser: hasAccount } = useRole()
  const accountId = hasAccount ? user?._id : undefined
  const liveUser = useLiveCollection<LiveUser>('users').find(({ _id }) => _id === accountId)

  const refresh = useEffectEvent(async () => {
    if (!accountId) return
    try {
      await sendPendingAccountEdits(accountId)
      await getUserProfile()
    } catch (error) {
      LoggerService({ funcName: 'useRefreshAccount', text: error })
    }
  })

  useEffect(() => {
    if (!accountId) return
    refresh()
    return onlineManager.subscribe((isOnline) => {
      if (isOnline) refresh()
    })
  }, [accountId])

  const refreshIfOutdated = useEffectEvent((live: LiveUser) => {
    if (isOutdated(user, live)) refresh()
  })
  useEffect(() => {
    if (liveUser) refreshIfOutdated(liveUser)
  }, [liveUser])
}
