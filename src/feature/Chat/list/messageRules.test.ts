/*
 * Checks the rules that decide what surrounds a message: the time above it, the quick replies
 * below it and the sender's name.
 */
import type { ProfileType } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import { createSampleMessage } from '@/test/samples'
import { getQuickReplies, getSenderName, hasTimeLabel } from './messageRules'

const createMessageAt = (createdAt: number) => ({ ...createSampleMessage('said'), createdAt })

/**
 * The cast is needed because type is a plain string here and senderInfo may be incomplete.
 */
const createReply = (type: string, senderInfo = {}) =>
  ({ ...createSampleMessage('answer'), type, senderInfo }) as ChatMessage

test('shows a time above the oldest message and after a pause of six minutes', () => {
  expect(hasTimeLabel(createMessageAt(0))).toBe(true)
  expect(hasTimeLabel(createMessageAt(360_000), createMessageAt(0))).toBe(true)
  // One millisecond short of MIN_PAUSE; the limit itself already counts as a pause.
  expect(hasTimeLabel(createMessageAt(359_999), createMessageAt(0))).toBe(false)
  // A previous message with a later time gives a difference of -360,000, so there is no label.
  expect(hasTimeLabel(createMessageAt(0), createMessageAt(360_000))).toBe(false)
})

test.each<[string, ProfileType, string[]]>([
  ['ADD_EXPENSE', 'PERSONAL', ['']],
  ['ADD_EXPENSE', 'FAMILY', ['', 'CHANGE_CATEGORY', 'ADD_TAGS']],
  ['ADD_EXPENSE', 'GROUP', ['', 'ADD_TAGS']],
  ['TEXT', 'FAMILY', ['']],
  ['LIST_TRANSACTION', 'FAMILY', []],
])(
  'offers the right quick replies below %s in a profile of type %s: %p',
  (type, profileType, actions) => {
    // Compares the order as well, since it is the order in which the replies are offered.
    expect(getQuickReplies(createReply(type), profileType).map(({ action }) => action)).toEqual(
      actions,
    )
  },
)

test('names the member who recorded a payment, unless it was the user', () => {
  const chi = { userId: 'an', senderId: 'chi', senderProfileName: 'Chi' }
  expect(getSenderName(createReply('ADD_INCOME', chi))).toBe('Chi')
  expect(getSenderName(createReply('ADD_INCOME', { ...chi, senderId: 'an' }))).toBe('')
  // A text is not a payment card, so the name is dropped although the sender is not the user.
  expect(getSenderName(createReply('TEXT', chi))).toBe('')
})
