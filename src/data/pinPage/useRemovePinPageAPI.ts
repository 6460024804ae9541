/*
 * Deletes a pin on the server and, once that has succeeded, takes it out of the cached lists.
 */
import { useMutation } from '@tanstack/react-query'
import { reportFailure } from '@/data/shared/reportFailure'
import { removeCachedPin } from './refreshPins'
import { removeServerPin } from './removeServerPin'

/** Deletes a pin from the server. */
export const useRemovePinPageAPI = () =>
  useMutation({
    mutationFn: removeServerPin,
    // Edits the cache instead of reloading. After a failure, the pin stays listed.
    onSuccess: (_answer, id) => removeCachedPin(id),
    onError: (error) => reportFailure('usePinPageAPI.useRemovePinPageAPI', error),
  })
