/*
 * Sends the device's push token and platform to the server as a mutation; shouldRetryOnce decides
 * about another try, and the error is logged only once no further try follows.
 */
import { useMutation } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { shouldRetryOnce } from '@/core/server/shouldRetryOnce'
import { LoggerService } from '@/core/utils/logger'
import { SAVE_DEVICE_TOKEN } from './documents'

/** Registers this device for push messages to the signed-in account. */
export const useSaveDeviceTokenAPI = () =>
  useMutation({
    mutationFn: (device: { token: string; platform: string }) =>
      client.request(SAVE_DEVICE_TOKEN, device),
    retry: shouldRetryOnce,
    onError: (error) => LoggerService({ funcName: 'useSaveDeviceTokenAPI', text: error }),
  })
