import { useMutation } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { LoggerService } from '@/core/utils/logger'
import { REMOVE_PIN_PAGE } from './documents'

/** Gives up a pin of the server. The list drops its tile by itself, with an animation. */
export const useRemovePinPageAPI = () =>
  useMutation({
    mutationFn: (_id: string) => client.request(REMOVE_PIN_PAGE, { _id }),
    retry: 1,
    onError: (error) =>
      LoggerService({ funcName: 'usePinPageAPI.useRemovePinPageAPI', text: error }),
  })
