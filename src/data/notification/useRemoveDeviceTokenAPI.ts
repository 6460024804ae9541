import { useMutation } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { retryOnce } from '@/core/server/retryOnce'
import { useSignOut } from '@/core/session/useSignOut'
import { presentSession } from '@/core/store/presentSession'
import { LoggerService } from '@/core/utils/logger'
import { REMOVE_DEVICE_TOKEN } from './documents'

export const removeDeviceToken = (token: string) => client.request(REMOVE_DEVICE_TOKEN, { token })

/** Ends the account's push messages here. A device that cannot take its token back signs out all the same. */
export function useRemoveDeviceTokenAPI() {
  const { onSignOut } = useSignOut()
  return useMutation({
    mutationFn: removeDeviceToken,
    retry: retryOnce,
    onMutate: presentSession,
    onError: (error, _token, session) => {
      LoggerService({ funcName: 'useRemoveDeviceTokenAPI', text: error })
      if (presentSession() === session) onSignOut()
    },
  })
}
