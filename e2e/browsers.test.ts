/*
 * Runs the app in browsers that lack something: newer functions, storage, or support for a pattern
 * in regular expressions. Each condition is simulated by a script that changes the globals of the
 * page before the app starts, so a recent browser can stand in. The first two journeys must still
 * record a payment, while the last must end at a message without any buttons.
 */
import { prepareJourney } from './journey'

const { newUser } = prepareJourney()

/** Removes functions that the oldest supported Safari, 16.4, does not have. */
function removeNewFunctions() {
  const removed = `
    Element.prototype.checkVisibility Element.prototype.moveBefore
    HTMLElement.prototype.showPopover Document.prototype.startViewTransition
    Set.prototype.union Set.prototype.intersection Set.prototype.difference
    Set.prototype.isSubsetOf Set.prototype.isSupersetOf Set.prototype.isDisjointFrom
    Iterator.prototype.map Iterator.prototype.filter Iterator.prototype.toArray
    Iterator.prototype.some Iterator.prototype.find Iterator.prototype.forEach Iterator
    Object.groupBy Map.groupBy Array.fromAsync Promise.withResolvers Promise.try
    String.prototype.isWellFormed String.prototype.toWellFormed RegExp.escape
    Uint8Array.prototype.toHex Uint8Array.fromHex ArrayBuffer.prototype.transfer
    URL.canParse URL.parse AbortSignal.any requestIdleCallback cancelIdleCallback
    scheduler navigation Temporal`
  for (const path of removed.trim().split(/\s+/)) {
    // For "Set.prototype.union", name is "union" and names leads from window to Set.prototype. For
    // "scheduler", names is empty and the owner is window itself. The bare "Iterator" comes after
    // its methods in the list, because once it is gone they could no longer be reached.
    const names = path.split('.')
    const name = names.pop() ?? ''
    // A missing step on the way becomes an empty object, so a browser that lacks the owner too
    // causes no error.
    const owner = names.reduce<object>((object, key) => Reflect.get(object, key) ?? {}, window)
    Reflect.deleteProperty(owner, name)
  }
}

/** Covers the lower part of the page, as the on-screen keyboard of Safari does. */
function coverPage(visibleHeight: number) {
  // The property is defined on the object itself and hides the getter of its prototype. It cannot
  // be redefined, so a second call with another height on the same page would throw. No real
  // resize takes place, hence the event below.
  Object.defineProperty(visualViewport, 'height', { value: visibleHeight })
  visualViewport?.dispatchEvent(new Event('resize'))
}

test('records a payment in the oldest supported Safari, where the keyboard covers the page', async () => {
  // The function is sent to the browser as source text, so it must not use anything from outside
  // its own body.
  const guest = await newUser({ initScript: removeNewFunctions })
  await guest.startsAsGuest()
  await guest.presses('Chat with Tavi Ro')
  await guest.writes('Type or say something...', 'coffee 30k')
  await guest.page.evaluate(coverPage, 500)
  // The real window is still 844 high, so Playwright would press a button behind the pretended
  // keyboard without complaint. Only this wait proves that the button moved above 500. While no
  // such button exists, the result is undefined and the wait goes on.
  await guest.page.waitForFunction(() => {
    const sendButton = [...document.querySelectorAll('[aria-label=Send]')].at(-1)
    return sendButton && sendButton.getBoundingClientRect().bottom <= 500
  })
  await guest.presses('Send')
  await guest.sees('Congratulation! Expense added')
  await guest.open()
  await guest.sees('-30,000')
})

test('warns a guest and works where the browser blocks site data', async () => {
  const guest = await newUser({
    initScript: () => {
      const refuse = () => {
        throw new DOMException('The operation is insecure.', 'SecurityError')
      }
      // The class still exists, but creating an instance throws. Opening a database throws at once
      // too, instead of reporting the failure through an event of the request.
      window.BroadcastChannel = new Proxy(BroadcastChannel, { construct: refuse })
      IDBFactory.prototype.open = refuse
    },
  })
  await guest.sees("This browser won't keep your records")
  await guest.presses('Got it')
  await guest.startsAsGuest()
  await guest.presses('Chat with Tavi Ro')
  await guest.sends('coffee 30k')
  await guest.sees('Congratulation! Expense added')
})

test('says in both languages that the browser is too old', async () => {
  const guest = await newUser()
  // newUser has already opened the app, so this script takes effect only with the reload below.
  // The proxy sees patterns built with "new RegExp"; literals in the code do not pass through it.
  await guest.page.addInitScript(() => {
    window.RegExp = new Proxy(RegExp, {
      construct(target, args) {
        if (String(args[0]).includes('(?<=')) throw new SyntaxError('Invalid group')
        return Reflect.construct(target, args)
      },
    })
  })
  // The page stops loading, so its "load" event never comes.
  await guest.page.reload({ waitUntil: 'commit' })
  await guest.sees(/needs a newer browser/)
  await guest.sees(/cần trình duyệt mới hơn/)
  // count() does not wait, so it has to follow the two texts that show the message is there.
  expect(await guest.page.getByRole('button').count()).toBe(0)
})
