import { getFieldGroup, getRecordKind, type RecordKey } from '@/core/constants/fieldGroups'
import type { UnsentChange } from '@/core/types/user'
import type { RootState } from './rootReducer'
import type { LegacyRequest, PendingEdit, UnansweredRequests } from './slices/outbox'

// Earlier releases saved unanswered requests in another format, which did not contain the times of the edits.

/**
 * Creates a pending edit with the time 0, because the real time is unknown. Any other edit of the same field then
 * replaces it, so that an old name cannot overwrite a newer one.
 */
function createEdit(
  _id: string,
  userId: string | undefined,
  record: RecordKey,
  fields: PendingEdit['fields'],
): PendingEdit {
  const times = Object.keys(fields).map((name) => [getFieldGroup(getRecordKind(record), name), 0])
  return { _id, userId, record, fields, times: Object.fromEntries(times), isSending: false }
}

const toUserEdits = ([userId, { notifications, profile, language }]: [string, UnsentChange]) => {
  const fields = { ...profile, ...(language && { language }) }
  return [
    createEdit(`user ${userId}`, userId, `user/${userId}`, fields),
    createEdit(`notifications ${userId}`, userId, `notifications/${userId}`, { ...notifications }),
  ].filter((edit) => Object.keys(edit.fields).length)
}

/** Replaces the list of tags with a separate field for each tag, as in the current format. */
function splitTags({ tags, ...values }: LegacyRequest['fields']): PendingEdit['fields'] {
  const tagFields = Array.isArray(tags) ? tags.map((tag) => [`tag ${tag}`, true]) : []
  return { ...values, ...Object.fromEntries(tagFields) }
}

const isCreation = ({ thing }: LegacyRequest) =>
  thing.startsWith('profile/new ') || thing.startsWith('pin/new ') || thing.includes(' rating ')

/** Converts unanswered requests of earlier releases to the current format. Returns undefined if there are none. */
export function convertLegacyRequests({ user, outbox }: RootState): UnansweredRequests | undefined {
  if (!user.unsent && !outbox.changes.length) return undefined
  return {
    creations: outbox.changes
      .filter(isCreation)
      .map(({ _id, userId, thing: key, fields }) => ({ _id, userId, key, given: [fields] })),
    edits: [
      ...outbox.changes
        // Skip edits of accounts. They are also saved in `user.unsent`, which is converted below.
        .filter((request) => !isCreation(request) && !request.thing.startsWith('user/'))
        .map(({ _id, userId, thing, fields }) =>
          createEdit(_id, userId, thing as RecordKey, splitTags(fields)),
        ),
      ...Object.entries(user.unsent ?? {}).flatMap(toUserEdits),
    ],
  }
}
