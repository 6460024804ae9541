/*
 * Tests the chat as the place where payments are recorded, corrected, shared with family members
 * and reported. Guests start without records, while the members come from the sample data of the
 * server, which all journeys here share. Where two users take part, each has a separate device,
 * and texts that one sends must appear on the other without a reload.
 */
import { SAMPLE_PASSWORD } from '../server/sampleData/sampleUsers'
import { prepareJourney } from './journey'
import type { User } from './User'

const { newUser } = prepareJourney({ withSampleData: true })

/** Replaces the speech recognition of the browser with one that always hears these words. */
async function mockSpeech({ page }: User, words: string) {
  await page.evaluate((transcript) => {
    // This is an ordinary function because the app may call it with "new", which an arrow function
    // does not allow. The object it returns then takes the place of the new instance.
    function webkitSpeechRecognition() {
      const recognition = new EventTarget()
      // The delay lets start() and abort() return first, so listeners that are added right after
      // the call still get the event.
      const dispatchLater = (event: Event) => setTimeout(() => recognition.dispatchEvent(event))
      // Imitates the nested lists of the browser: results[0][0].transcript holds the words, and
      // results[0].isFinal marks them as final.
      const results = [Object.assign([{ transcript, confidence: 1 }], { isFinal: true })]
      return Object.assign(recognition, {
        start: () => dispatchLater(Object.assign(new Event('result'), { resultIndex: 0, results })),
        abort: () => dispatchLater(new Event('end')),
      })
    }
    Object.assign(window, { webkitSpeechRecognition })
  }, words)
}

test('records a typed and a spoken payment of a guest, and shows both on the home screen', async () => {
  const guest = await newUser()
  await guest.startsAsGuest()
  await guest.presses('Chat with Tavi Ro')
  await guest.sees('Hi, Trial User! May I help you?')
  await guest.sends('coffee 30k')
  await guest.page.getByRole('heading', { name: 'coffee 30k' }).waitFor()

  // The replacement lives in the current page only, so it has to come after the last load and
  // before the voice input is pressed. Opening the app again would remove it.
  await mockSpeech(guest, 'tea 20k')
  await guest.presses('Voice input')
  await guest.page.getByText('tea 20k').waitFor()
  await guest.presses('Send')
  await guest.presses('Back')
  await guest.sees('4 messages')
  await guest.presses('Close')
  // The sum of both payments: 30,000 typed and 20,000 spoken.
  await guest.sees('50,000')
})

test('shows new payments in the chats of all family members, but not their other messages', async () => {
  const [an, binh] = await Promise.all([newUser(), newUser()])
  await binh.signsIn('binh@example.com', SAMPLE_PASSWORD)
  await binh.presses(/^Trò chuyện với Tavi Ro/)
  // Binh's chat is open before An sends anything, so the payments below have to reach a screen
  // that is already showing.
  await binh.sees('An Nguyen đã thêm giao dịch mới')

  await an.signsIn('an@example.com', SAMPLE_PASSWORD)
  await an.switchesTo('Home')
  await an.presses(/^Chat with Tavi Ro/)
  await an.sends('Balloons 75k')
  await binh.sees('Balloons')
  await an.presses('Change category')
  // The assistant never chooses this category by itself, so selecting it is a change.
  await an.presses('Education')
  await an.presses('Done')
  await binh.sees(/Balloons\s*Giáo dục/)
  await an.sends('Binh must not know')
  await an.sees('Binh must not know')
  // This payment is sent after the private message. Once Binh sees it, a leaked message would have
  // had its chance to arrive, so the count below, which does not wait, means something.
  await an.sends('Birthday cake 300k')
  await binh.sees('Birthday cake')
  expect(await binh.page.getByText('must not know').count()).toBe(0)
})

test('accepts an invitation in the chat, and returns to a report from its list of transactions', async () => {
  const an = await newUser()
  await an.signsIn('an@example.com', SAMPLE_PASSWORD)
  await an.presses(/^Chat with Tavi Ro/)
  await an.presses(/^Notifications/)
  await an.presses('Accept')
  await an.sees(/^You joined /)
  await an.presses('Back')
  await an.presses('Close')
  await an.switchesTo('Football on Friday')

  await an.switchesTo('My money')
  await an.presses(/^Chat with Tavi Ro/)
  await an.presses('Transaction Report')
  await an.presses('Last 30 days')
  await an.sees('This is report last 30 days')
  await an.presses('List transactions')
  await an.page.getByRole('button', { name: /All income/ }).waitFor()
  // Uses the history of the browser instead of a button of the app, which must lead back to the
  // same report.
  await an.page.goBack()
  await an.sees('This is report last 30 days')
})

test('records a payment while a question is open, and corrects its amount after "no"', async () => {
  const guest = await newUser()
  await guest.startsAsGuest()
  await guest.presses('Chat with Tavi Ro')
  await guest.sends('Delete a transaction')
  await guest.sees('When was the transaction?')
  // The question about the date is still unanswered. The text must be taken as a new payment and
  // not as a reply to it.
  await guest.sends('bus 21k')
  await guest.sees('21,000')
  await guest.sends('no, 24k')
  await guest.sees('Perfect! Transaction amount changed')
  await guest.presses('Back')
  await guest.presses('Close')
  // The correction replaces the amount. Had "no, 24k" been recorded as another payment, the total
  // would be 45,000.
  await guest.sees('24,000')
})
