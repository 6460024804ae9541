import { groupOf, kindOf, type RecordName } from '@/core/constants/fieldGroups'
import type { UnsentChange } from '@/core/types/user'
import type { RootState } from './rootReducer'
import type { EarlierRequest, PendingEdit, UnansweredRequests } from './slices/outbox'

// Earlier releases kept what the server had not answered in another form, without the times of the presses.

/**
 * Makes a pending edit that loses against every edit whose time is known. A name that waited for days must not replace one
 * that was chosen since.
 */
function toEdit(
  _id: string,
  userId: string | undefined,
  record: RecordName,
  fields: PendingEdit['fields'],
): PendingEdit {
  const times = Object.keys(fields).map((name) => [groupOf(kindOf(record), name), 0])
  return { _id, userId, record, fields, times: Object.fromEntries(times), isSending: false }
}

const toUserEdits = ([userId, { notifications, profile, language }]: [string, UnsentChange]) => {
  const fields = { ...profile, ...(language && { language }) }
  return [
    toEdit(`user ${userId}`, userId, `user/${userId}`, fields),
    toEdit(`notifications ${userId}`, userId, `notifications/${userId}`, { ...notifications }),
  ].filter((edit) => Object.keys(edit.fields).length)
}

/** Each tag is a field of its own by now. */
function toFields({ tags, ...values }: EarlierRequest['fields']): PendingEdit['fields'] {
  const tagFields = Array.isArray(tags) ? tags.map((tag) => [`tag ${tag}`, true]) : []
  return { ...values, ...Object.fromEntries(tagFields) }
}

const isCreation = ({ thing }: EarlierRequest) =>
  thing.startsWith('profile/new ') || thing.startsWith('pin/new ') || thing.includes(' rating ')

/** Returns the pending edits and creations of earlier releases in their present form, if there are any. */
export function findEarlierRequests({ user, outbox }: RootState): UnansweredRequests | undefined {
  if (!user.unsent && !outbox.changes.length) return undefined
  return {
    creations: outbox.changes
      .filter(isCreation)
      .map(({ _id, userId, thing: key, fields }) => ({ _id, userId, key, given: [fields] })),
    edits: [
      ...outbox.changes
        // The edits of an account are in `unsent`.
        .filter((request) => !isCreation(request) && !request.thing.startsWith('user/'))
        .map(({ _id, userId, thing, fields }) =>
          toEdit(_id, userId, thing as RecordName, toFields(fields)),
        ),
      ...Object.entries(user.unsent ?? {}).flatMap(toUserEdits),
    ],
  }
}
