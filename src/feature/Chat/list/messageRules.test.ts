import type { ProfileType } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import { sampleMessage } from '@/test/samples'
import { hasTimeLabel, quickRepliesTo, senderNameOf } from './messageRules'

const at = (createdAt: number) => ({ ...sampleMessage('said'), createdAt })

const ofType = (type: string, senderInfo = {}) =>
  ({ ...sampleMessage('answer'), type, senderInfo }) as ChatMessage

test('a time stands above the oldest message and after a pause of six minutes', () => {
  expect(hasTimeLabel(at(0))).toBe(true)
  expect(hasTimeLabel(at(360_000), at(0))).toBe(true)
  expect(hasTimeLabel(at(359_999), at(0))).toBe(false)
  expect(hasTimeLabel(at(0), at(360_000))).toBe(false)
})

test.each<[string, ProfileType, string[]]>([
  ['ADD_EXPENSE', 'PERSONAL', ['']],
  ['ADD_EXPENSE', 'FAMILY', ['', 'CHANGE_CATEGORY', 'ADD_TAGS']],
  ['ADD_EXPENSE', 'GROUP', ['', 'ADD_TAGS']],
  ['TEXT', 'FAMILY', ['']],
  ['LIST_TRANSACTION', 'FAMILY', []],
])('%s in a profile of type %s offers %p', (type, profileType, actions) => {
  expect(quickRepliesTo(ofType(type), profileType).map(({ action }) => action)).toEqual(actions)
})

test('a member is named above what the member has recorded, and nowhere else', () => {
  const chi = { userId: 'an', senderId: 'chi', senderProfileName: 'Chi' }
  expect(senderNameOf(ofType('ADD_INCOME', chi))).toBe('Chi')
  expect(senderNameOf(ofType('ADD_INCOME', { ...chi, senderId: 'an' }))).toBe('')
  expect(senderNameOf(ofType('TEXT', chi))).toBe('')
})
