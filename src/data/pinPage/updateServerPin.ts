/*
 * Sends the edited fields of a pin to the server, either a user's changes or the switch that makes
 * it a quick pin. The fields are converted to the server's format first and then compared in that
 * format, so that equal dates or parameters do not count as changes. `sendEdit` receives the
 * remaining fields and calls back with those to request.
 */
import { client } from '@/core/server/client'
import type { VariablesOf } from '@/core/server/graphql'
import { pickDifferentFields } from '@/data/shared/pickDifferentFields'
import { sendEdit } from '@/data/shared/sendEdit'
import { UPDATE_PIN_PAGE } from './documents'
import type { NewPin } from './pinsOnDevice'
import { toServerPin } from './serverPin'

type PinInput = NonNullable<VariablesOf<typeof UPDATE_PIN_PAGE>['pinpage']>

export interface PinUpdate {
  _id: string
  changes: Partial<NewPin> | { isQuickPin: boolean }
  /** The pin before the user edited it. If given, only the fields that differ from it are sent. */
  read?: Partial<NewPin>
}

export function updateServerPin({ _id, changes, read: previousPin }: PinUpdate) {
  // `isNew` is set aside because the user did not edit it: it takes no part in the comparisons and
  // is added again to the request.
  const { isNew, ...fields }: PinInput = 'isQuickPin' in changes ? changes : toServerPin(changes)
  return sendEdit<PinInput, unknown>({
    record: `pin/${_id}`,
    changes: previousPin ? pickDifferentFields(fields, [toServerPin(previousPin)]) : fields,
    // Compares all fields, not just the changed ones, because a value equal to the one first read
    // can still differ from an edit that is pending.
    findRevertedFields: (pending) => pickDifferentFields(fields, pending),
    request: (edited, extensions) =>
      client.request(UPDATE_PIN_PAGE, { pinpage: { _id, ...edited, isNew } }, extensions),
  })
}
