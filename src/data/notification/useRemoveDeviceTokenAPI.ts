import { useMutation } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { useSignOut } from '@/core/session/useSignOut'
import { LoggerService } from '@/core/utils/logger'
import { REMOVE_DEVICE_TOKEN } from './documents'

/** Ends the account's push messages here. A device that cannot take its token back signs out all the same. */
export function useRemoveDeviceTokenAPI() {
  const { onSignOut } = useSignOut()
  return useMutation({
    mutationFn: (token: string) => client.request(REMOVE_DEVICE_TOKEN, { token }),
    retry: 1,
    onError: (error) => {
      LoggerService({ funcName: 'useRemoveDeviceTokenAPI', text: error })
      onSignOut()
    },
  })
}
