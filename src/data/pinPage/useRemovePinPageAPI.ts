import { useMutation } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { retryOnce } from '@/core/server/retryOnce'
import { reportFailure } from '@/data/shared/reportFailure'
import { REMOVE_PIN_PAGE } from './documents'
import { forgetPin } from './refreshPins'

/** Gives up a pin of the server. */
export const useRemovePinPageAPI = () =>
  useMutation({
    mutationFn: (_id: string) => client.request(REMOVE_PIN_PAGE, { _id }),
    retry: retryOnce,
    onSuccess: (_answer, id) => forgetPin(id),
    onError: (error) => reportFailure('usePinPageAPI.useRemovePinPageAPI', error),
  })
