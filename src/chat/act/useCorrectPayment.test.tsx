/*
 * Corrects the amount of a group bill that is still waiting for its members to be selected.
 * openBill fills the store with the group and a thread that holds the bill's card, then returns a
 * function that reads a text as a correction and passes it to the hook. No payment is recorded, so
 * the hook has to find the bill through the card.
 */
import { act, renderHook } from '@testing-library/react-native'
import { createReply, SYSTEM_REPLY } from '@/chat/reply/systemReply'
import { findCorrection } from '@/chat/understand/findCorrection'
import { MessageAnalyzer } from '@/chat/understand/MessageAnalyzer'
import {
  setAccountProfiles,
  setGroupMembers,
  setSelectedAccountProfileId,
} from '@/core/store/slices/accountProfile'
import { updateThreadMessages } from '@/core/store/slices/caching'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { createSampleMessage, createSampleProfile } from '@/test/samples'
import { useCorrectPayment } from './useCorrectPayment'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')

/** A group whose user has not yet selected the members who share a bill. */
async function openBill(description: string, amount: number) {
  const members = ['an', 'binh'].map((userId) => ({ userId, userProfileName: userId }))
  store.dispatch(updateUserInfo({ _id: 'an' }))
  store.dispatch(setAccountProfiles([createSampleProfile('trip', { profileType: 'GROUP' })]))
  store.dispatch(setGroupMembers(members))
  store.dispatch(setSelectedAccountProfileId('trip'))
  const card = createReply(SYSTEM_REPLY.SELECT_MEMBERS_SPLIT_BILL, {
    transactionParams: { amount, description, currency: 'VND' },
    transactionMembers: members,
  })
  // The card stands before the message it answers, as the hook takes the first reply to that
  // message as the open bill.
  store.dispatch(
    updateThreadMessages({ messageId: 'bill', messages: [card, createSampleMessage('bill')] }),
  )
  const { result } = await renderHook(useCorrectPayment, { wrapper: Providers })
  return (text: string) => {
    // The last argument tells the analyzer that the text comes from a group.
    const correction = findCorrection(MessageAnalyzer.getAction(text, 'en', true))
    if (!correction) throw new Error(`"${text}" is no correction`)
    const request = { messageId: 'correction', previousId: 'bill', chatHistoryId: 'bill' }
    return act(() => result.current({ correction, ...request }))
  }
}

test('asks again who shares a bill when its amount is corrected before it is recorded', async () => {
  const correct = await openBill('tickets', 800_000)
  // The new amount is split evenly again: 840,000 / 2 = 420,000 for each of the two members.
  expect(await correct('no, 840k')).toMatchObject({
    replies: [
      {
        type: 'SELECT_MEMBERS_SPLIT_BILL',
        payload: {
          transactionParams: { amount: 840_000, description: 'tickets' },
          transactionMembers: [{ amount: '420000' }, { amount: '420000.00' }],
        },
      },
    ],
  })
  // The bill is for tickets, so an amount for the taxi does not refer to it and the card is left
  // alone.
  expect(await correct('no, the taxi was 840k')).toBe('none')
})
