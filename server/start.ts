/*
 * Prepares the settings and the database before the port opens, so that no request arrives too
 * early. The returned handle carries the bound port and a `stop` that works in the opposite
 * direction and closes the database last.
 */
import { once } from 'node:events'
import { mkdirSync } from 'node:fs'
import type { AddressInfo } from 'node:net'
import { dirname } from 'node:path'
import { accounts } from './accounts/account.ts'
import { closeDatabase, openDatabase, transaction } from './base/database.ts'
import { serveLiveChannel } from './ddp/live.ts'
import { createHttpServer } from './http/http.ts'
import { announceNews } from './notices/announcements.ts'
import { type Settings, settings } from './settings.ts'
import { createWorld } from './world/create.ts'

export interface RunningServer {
  port: number
  stop: () => Promise<void>
}

/** Opens the database and starts to accept requests and live connections. */
export async function startServer(overrides: Partial<Settings> = {}): Promise<RunningServer> {
  Object.assign(settings, overrides)
  if (settings.data !== ':memory:') mkdirSync(dirname(settings.data), { recursive: true })
  openDatabase(settings.data)
  if (settings.withWorld && accounts.find({}).length === 0) await createWorld()
  transaction(announceNews)
  const server = createHttpServer()
  const disconnectAll = serveLiveChannel(server)
  server.listen(settings.port, settings.host)
  await once(server, 'listening')
  return {
    port: (server.address() as AddressInfo).port,
    async stop() {
      server.close()
      disconnectAll()
      server.closeAllConnections()
      // No `await` stands between `server.close()` and this line, so the listener is attached
      // before the event fires. Pausing in between could miss the event and leave `stop` waiting
      // forever.
      await once(server, 'close')
      closeDatabase()
    },
  }
}
