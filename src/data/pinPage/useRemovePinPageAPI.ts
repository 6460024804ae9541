import { useMutation } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { reportFailure } from '@/data/shared/reportFailure'
import { sendEdit } from '@/data/shared/sendEdit'
import { REMOVE_PIN_PAGE } from './documents'
import { removeCachedPin } from './refreshPins'

/** Deletes a pin from the server. */
export const useRemovePinPageAPI = () =>
  useMutation({
    mutationFn: (_id: string) =>
      sendEdit({
        record: `pin/${_id}`,
        changes: { isDeleted: true },
        request: (_fields, extensions) => client.request(REMOVE_PIN_PAGE, { _id }, extensions),
      }),
    onSuccess: (_answer, id) => removeCachedPin(id),
    onError: (error) => reportFailure('usePinPageAPI.useRemovePinPageAPI', error),
  })
