import { once } from 'node:events'
import { rmSync } from 'node:fs'
import { createServer } from 'node:net'
import { join } from 'node:path'
import { settings } from './settings.ts'

// All paths are meant from the project's folder, wherever the server is started.
process.chdir(join(import.meta.dirname, '..'))

/** Two servers on one port would also share its data, which a new world would take from the other. */
async function claimPort() {
  const probe = createServer().listen(settings.port, settings.host)
  await once(probe, 'listening').catch(({ message }) => {
    console.error(`The local server cannot start: ${message}`)
    process.exit(1)
  })
  probe.close()
}

await claimPort()
if (process.argv.includes('--fresh') || process.env.FRESH === '1') {
  for (const ending of ['', '-wal', '-shm']) rmSync(settings.data + ending, { force: true })
}

const { startServer } = await import('./start.ts')
const { port, stop } = await startServer()
console.log(`Local server: http://localhost:${port}/graphql, mails: http://localhost:${port}/mails`)

for (const signal of ['SIGINT', 'SIGTERM']) {
  process.on(signal, () => stop().then(() => process.exit()))
}
