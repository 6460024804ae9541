import { createServer } from 'node:net'

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer()
    probe.once('error', () => resolve(false))
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)))
  })

/** The wanted port, or the next free one above it. */
export async function freePort(wanted) {
  for (let port = wanted; port < wanted + 100; port++) {
    if (await isFree(port)) return port
  }
  throw new Error(`No free port from ${wanted} on.`)
}

/** Somewhere else each time, so that two runs on one machine do not meet. */
export const anyPort = () => freePort(20_000 + Math.floor(Math.random() * 10_000))
