/*
 * Checks that members who share a name get their email address added to it, at whatever depth of a
 * record the name occurs.
 */
import { addEmailsToNamesakes, findNamesakeEmails } from './namesakes'

const member = (userId: string, userProfileName: string) => ({
  userId,
  userProfileName,
  emailAddress: `${userId}@example.com`,
})

/**
 * The first two names count as the same, since case and outer spaces are ignored. The last two
 * entries have no user id, so they must not count as namesakes of each other.
 */
const namesakes = findNamesakeEmails([
  member('an', 'An Nguyen'),
  member('an2', 'an nguyen '),
  member('binh', 'Binh'),
  { userId: null, emailAddress: 'invited@example.com' },
  { userId: null, emailAddress: 'other@example.com' },
])

test('adds the email address to names that occur twice, in everything that a record contains', () => {
  const [an, binh] = [member('an', 'An Nguyen'), member('binh', 'Binh')]
  const record = {
    _id: 'an',
    senderInfo: { senderId: 'an', senderProfileName: 'An Nguyen' },
    splitFor: [{ memberId: 'an', userProfileName: 'An Nguyen' }, binh],
    date: new Date(0),
    paidBy: null,
  }
  const named = {
    ...record,
    senderInfo: { senderId: 'an', senderProfileName: 'An Nguyen (an@example.com)' },
    splitFor: [{ memberId: 'an', userProfileName: 'An Nguyen (an@example.com)' }, binh],
  }
  expect(addEmailsToNamesakes(record, namesakes)).toEqual(named)
  // A name that already ends with its address stays as it is.
  expect(addEmailsToNamesakes(named, namesakes)).toEqual(named)
  expect(addEmailsToNamesakes(an, findNamesakeEmails([an, binh]))).toEqual(an)
})
