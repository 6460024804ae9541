/**
 * The longest time for which the page could not have answered a touch while something ran, in
 * milliseconds: a message that the page sends to itself comes back late by as much.
 */
export async function longestBlock(act: () => Promise<unknown>) {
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
  await act()
  // What ran last has to be over, too.
  await new Promise((resolve) => setTimeout(resolve))
  port1.close()
  return longest
}
