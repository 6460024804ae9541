import type { IncomingMessage, Server } from 'node:http'
import { setImmediate as nextTurn } from 'node:timers/promises'
import { WebSocketServer } from 'ws'
import { listenToCommits } from '../base/database.ts'
import { type Connection, openConnection } from './connection.ts'

/** A picture of five megabytes comes as text, which makes it a third longer. */
const LONGEST_MESSAGE = 8 * 1024 * 1024

const originOf = (request: IncomingMessage) => `http://${request.headers.host}`

/**
 * Opens the live channel: every committed change goes at once to the clients that it concerns. Gives
 * back what ends all connections.
 */
export function serveLiveChannel(server: Server): () => void {
  const connections = new Set<Connection>()
  const sockets = new WebSocketServer({ server, path: '/websocket', maxPayload: LONGEST_MESSAGE })

  sockets.on('connection', (socket, request) => {
    const connection = openConnection(socket, originOf(request))
    connections.add(connection)
    socket.on('close', () => connections.delete(connection))
  })

  let changedFor = new Set<string>()
  let next: NodeJS.Immediate | undefined

  async function refreshChanged() {
    const accountIds = changedFor
    changedFor = new Set()
    next = undefined
    for (const connection of connections) {
      if (!accountIds.has(connection.accountId() ?? '')) continue
      connection.refresh()
      // Others ask in between: a client may hold a lot, and one person may have many.
      await nextTurn()
    }
  }

  // Whoever made the change has the answer first, and changes that come together are sent together.
  listenToCommits((accountIds) => {
    for (const id of accountIds) changedFor.add(id)
    next ??= setImmediate(refreshChanged)
  })

  return () => {
    clearImmediate(next)
    connections.clear()
    for (const socket of sockets.clients) socket.terminate()
  }
}
