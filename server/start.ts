import { once } from 'node:events'
import { mkdirSync } from 'node:fs'
import type { AddressInfo } from 'node:net'
import { dirname } from 'node:path'
import { closeDatabase, openDatabase } from './base/database.ts'
import { serveLiveChannel } from './ddp/live.ts'
import { createHttpServer } from './http/http.ts'
import { type Settings, settings } from './settings.ts'

export interface RunningServer {
  port: number
  stop: () => void
}

/** Opens the data and answers on both channels; tests start it with settings of their own. */
export async function startServer(own: Partial<Settings> = {}): Promise<RunningServer> {
  Object.assign(settings, own)
  if (settings.data !== ':memory:') mkdirSync(dirname(settings.data), { recursive: true })
  openDatabase(settings.data)
  const server = createHttpServer()
  const disconnectAll = serveLiveChannel(server)
  server.listen(settings.port, settings.host)
  await once(server, 'listening')
  return {
    port: (server.address() as AddressInfo).port,
    stop() {
      disconnectAll()
      server.close()
      server.closeAllConnections()
      closeDatabase()
    },
  }
}
