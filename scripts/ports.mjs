import { createServer } from 'node:net'

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer()
    probe.once('error', () => resolve(false))
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)))
  })

/** Returns the given port, or the next free one above it. */
export async function findFreePort(preferredPort) {
  for (let port = preferredPort; port < preferredPort + 100; port++) {
    if (await isFree(port)) return port
  }
  throw new Error(`No free port from ${preferredPort} on.`)
}

/** Returns a random free port, so that several runs on one machine do not conflict. */
export const findRandomPort = () => findFreePort(20_000 + Math.floor(Math.random() * 10_000))
