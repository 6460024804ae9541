/*
 * Tests shared expenses between two members of a group, each on a device of their own. One member
 * records a bill or a transfer in the chat, and the other must be told about it. The order matters
 * across the devices: a step of one user often waits for a text caused by the other.
 */
import { SAMPLE_PASSWORD } from '../server/sampleData/sampleUsers'
import { prepareJourney, TABLET } from './journey'
import type { User } from './User'

const { newUser } = prepareJourney({ withSampleData: true })

async function openGroupChat(user: User, email: string) {
  await user.signsIn(email, SAMPLE_PASSWORD)
  await user.switchesTo('Weekend friends')
  await user.presses(/^Chat with Tavi Ro/)
}

test('splits a bill that was recorded in the chat, and pays a share of it back', async () => {
  const [an, dung] = await Promise.all([newUser({ size: TABLET }), newUser()])
  await Promise.all([openGroupChat(an, 'an@example.com'), openGroupChat(dung, 'dung@example.com')])
  await an.sends('Boat trip 900k')
  // The bill starts with equal shares: 900,000 / 4 = 225,000 for each of four members.
  await an.presses(/^Dung Pham: 225,000/)
  // Presses Backspace six times, once for each digit of the old share, so that the new amount does
  // not get appended to it.
  for (const _ of '225000') await an.page.keyboard.press('Backspace')
  await an.page.keyboard.type('600000')
  await an.presses('Done')
  // With 600,000 for Dung, the remaining 300,000 is divided among the other three, which gives
  // 100,000 each.
  await an.sees('100,000 ₫')
  await an.presses('Split expense')
  await an.sees('Congratulation! You created a new split expense.')

  await dung.sees('600,000 ₫')
  await dung.presses('Send Money')
  await dung.sees('How much did you send?')
  await dung.sends('600k')
  await dung.presses('An Nguyen')
  await dung.presses('Select Recipient')
  await an.presses('Back')
  await an.sees('Dung Pham has sent you money')
})

test('pays back a member who has left the group, who is told about it', async () => {
  const [an, dung] = await Promise.all([newUser(), newUser()])
  await dung.signsIn('dung@example.com', SAMPLE_PASSWORD)
  await dung.switchesTo('Weekend friends')
  await dung.presses(/^Switch profile/)
  await dung.presses('Profile settings')
  await dung.presses('Leave profile')
  await dung.presses('Yes, do it')
  // Leaving must be complete before An records the transfer. Otherwise the chat might still offer
  // Dung as an active member, without "(Deactivated)".
  await dung.sees('You has been leaved successfully')

  await openGroupChat(an, 'an@example.com')
  await an.sends('I paid Dung back 50k')
  await an.sees('Dung Pham (Deactivated)')
  await an.presses('Select Recipient')
  await an.sees('Congratulations! You added a money transfer transaction')
  await dung.presses('Back')
  await dung.presses(/^Chat with Tavi Ro/)
  await dung.sees('An Nguyen has sent you money')
})
