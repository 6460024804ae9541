/*
 * Startup follows a fixed order: settings, database, sample data, announcements, and only then the
 * port, so the first request finds everything in place. The returned `stop` closes the database
 * last, after the connections have ended.
 */
import { once } from 'node:events'
import { mkdirSync } from 'node:fs'
import type { AddressInfo } from 'node:net'
import { dirname } from 'node:path'
import { accounts } from './accounts/account.ts'
import { closeDatabase, openDatabase, runInTransaction } from './base/database.ts'
import { serveLiveConnections } from './ddp/serveLiveConnections.ts'
import { createHttpServer } from './http/createHttpServer.ts'
import { announceUpdates } from './notices/announcements.ts'
import { seedSampleData } from './sampleData/seedSampleData.ts'
import { type Settings, settings } from './settings.ts'

export interface RunningServer {
  /**
   * The port that was really bound. It differs from the setting when that is 0, which lets the
   * system choose a free one.
   */
  port: number
  stop: () => Promise<void>
}

/** Opens the database and starts to accept requests and live connections. */
export async function startServer(overrides: Partial<Settings> = {}): Promise<RunningServer> {
  Object.assign(settings, overrides)
  if (settings.databasePath !== ':memory:')
    mkdirSync(dirname(settings.databasePath), { recursive: true })
  openDatabase(settings.databasePath)
  if (settings.withSampleData && accounts.find({}).length === 0) await seedSampleData()
  runInTransaction(announceUpdates)
  const server = createHttpServer()
  const disconnectAll = serveLiveConnections(server)
  server.listen(settings.port, settings.host)
  await once(server, 'listening')
  return {
    port: (server.address() as AddressInfo).port,
    async stop() {
      // Listens before closing, because the event can fire while `disconnectAll` is awaited.
      // Attached later, the listener could miss it and `stop` would never finish.
      const closed = once(server, 'close')
      server.close()
      await disconnectAll()
      server.closeAllConnections()
      await closed
      closeDatabase()
    },
  }
}
