import { useMutation } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { shouldRetryOnce } from '@/core/server/shouldRetryOnce'
import { useSignOut } from '@/core/session/useSignOut'
import { getSessionToken } from '@/core/store/getSessionToken'
import { LoggerService } from '@/core/utils/logger'
import { REMOVE_DEVICE_TOKEN } from './documents'

export const removeDeviceToken = (token: string) => client.request(REMOVE_DEVICE_TOKEN, { token })

/** Stops push messages to this device before the user signs out. If the request fails, signs the user out anyway. */
export function useRemoveDeviceTokenAPI() {
  const { onSignOut } = useSignOut()
  return useMutation({
    mutationFn: removeDeviceToken,
    retry: shouldRetryOnce,
    onMutate: getSessionToken,
    onError: (error, _token, session) => {
      LoggerService({ funcName: 'useRemoveDeviceTokenAPI', text: error })
      if (getSessionToken() === session) onSignOut()
    },
  })
}
