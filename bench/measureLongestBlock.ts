/**
 * Runs an action and returns the longest time in which the page could not respond to a touch, in
 * milliseconds. The page sends itself messages all the time. While it is blocked, they arrive late.
 */
export async function measureLongestBlock(action: () => Promise<unknown>) {
  const { port1, port2 } = new MessageChannel()
  let longest = 0
  let sentAt = performance.now()
  port1.onmessage = () => {
    const now = performance.now()
    longest = Math.max(longest, now - sentAt)
    sentAt = now
    port2.postMessage('beat')
  }
  port2.postMessage('beat')
  await action()
  // Also measure the work that the action has finished with.
  await new Promise((resolve) => setTimeout(resolve))
  port1.close()
  return longest
}
