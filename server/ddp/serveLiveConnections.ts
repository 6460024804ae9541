import type { IncomingMessage, Server } from 'node:http'
import { setImmediate as nextTurn } from 'node:timers/promises'
import { WebSocketServer } from 'ws'
import { setCommitListener } from '../base/database.ts'
import { type Connection, openConnection } from './connection.ts'

/** Must fit a picture of five megabytes, which base64 makes a third longer. */
const MAX_MESSAGE_BYTES = 8 * 1024 * 1024

const getOrigin = (request: IncomingMessage) => `http://${request.headers.host}`

/**
 * Accepts live connections, and sends committed changes to the clients that they concern. Returns a function
 * that closes all connections.
 */
export function serveLiveConnections(server: Server): () => void {
  const connections = new Set<Connection>()
  const sockets = new WebSocketServer({ server, path: '/websocket', maxPayload: MAX_MESSAGE_BYTES })

  sockets.on('connection', (socket, request) => {
    const connection = openConnection(socket, getOrigin(request))
    connections.add(connection)
    socket.on('close', () => connections.delete(connection))
  })

  let changedAccountIds = new Set<string>()
  let nextRefresh: NodeJS.Immediate | undefined

  async function refreshChanged() {
    const accountIds = changedAccountIds
    changedAccountIds = new Set()
    nextRefresh = undefined
    for (const connection of connections) {
      if (!accountIds.has(connection.getAccountId() ?? '')) continue
      connection.refresh()
      // A refresh can take long, and a user may have many devices. Other requests are answered in between.
      await nextTurn()
    }
  }

  // The delay lets the server answer the request that made the change first, and send several changes together.
  setCommitListener((accountIds) => {
    for (const id of accountIds) changedAccountIds.add(id)
    nextRefresh ??= setImmediate(refreshChanged)
  })

  return () => {
    clearImmediate(nextRefresh)
    connections.clear()
    for (const socket of sockets.clients) socket.terminate()
  }
}
