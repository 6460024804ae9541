import { once } from 'node:events'
import { rmSync } from 'node:fs'
import { createServer } from 'node:net'
import { join } from 'node:path'
import { settings } from './settings.ts'

// Paths such as "server/schema.graphql" are relative to the project's root.
process.chdir(join(import.meta.dirname, '..'))

/**
 * Exits if the port is in use. Otherwise `FRESH=1` would delete the database of the server that is already running.
 */
async function exitIfPortIsUsed() {
  const probe = createServer().listen(settings.port, settings.host)
  await once(probe, 'listening').catch(({ message }) => {
    console.error(`The local server cannot start: ${message}`)
    process.exit(1)
  })
  probe.close()
}

await exitIfPortIsUsed()
if (process.argv.includes('--fresh') || process.env.FRESH === '1') {
  for (const suffix of ['', '-wal', '-shm']) rmSync(settings.databasePath + suffix, { force: true })
}

const { startServer } = await import('./startServer.ts')
const { port, stop } = await startServer()
console.log(`Local server: http://localhost:${port}/graphql, mails: http://localhost:${port}/mails`)

for (const signal of ['SIGINT', 'SIGTERM']) {
  process.on(signal, () => stop().then(() => process.exit()))
}
