/*
 * Deletes a pin on the server by sending the deletion through `sendEdit` as a change of the field
 * `isDeleted`.
 */
import { client } from '@/core/server/client'
import { sendEdit } from '@/data/shared/sendEdit'
import { REMOVE_PIN_PAGE } from './documents'

export const removeServerPin = (_id: string) =>
  sendEdit({
    record: `pin/${_id}`,
    changes: { isDeleted: true },
    // The mutation takes only the id, so the edited fields are ignored here.
    request: (_fields, extensions) => client.request(REMOVE_PIN_PAGE, { _id }, extensions),
  })
