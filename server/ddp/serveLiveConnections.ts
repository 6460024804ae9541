import type { IncomingMessage, Server } from 'node:http'
import { setImmediate as nextTurn } from 'node:timers/promises'
import { WebSocketServer } from 'ws'
import { setCommitListener } from '../base/database.ts'
import { type Connection, handleConnection } from './connection.ts'

/** Allows pictures of up to five megabytes, which become a third larger in base64. */
const MAX_MESSAGE_BYTES = 8 * 1024 * 1024

const getOrigin = (request: IncomingMessage) => `http://${request.headers.host}`

/**
 * Accepts WebSocket connections. After each change in the database, sends the new data to all users who can
 * see it. Returns a function that closes all connections and waits until the received messages are processed.
 */
export function serveLiveConnections(server: Server): () => Promise<void> {
  const connections = new Set<Connection>()
  const sockets = new WebSocketServer({ server, path: '/websocket', maxPayload: MAX_MESSAGE_BYTES })

  sockets.on('connection', (socket, request) => {
    const connection = handleConnection(socket, request.socket, getOrigin(request))
    connections.add(connection)
    socket.on('close', async () => {
      await connection.finish()
      connections.delete(connection)
    })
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
      // Updating all devices can take long. Let the server answer other requests in between.
      await nextTurn()
    }
  }

  // Wait until the current request is answered, and then send several changes together.
  setCommitListener((accountIds) => {
    for (const id of accountIds) changedAccountIds.add(id)
    nextRefresh ??= setImmediate(refreshChanged)
  })

  return async () => {
    for (const socket of sockets.clients) socket.terminate()
    await Promise.all(Array.from(connections, (connection) => connection.finish()))
    clearImmediate(nextRefresh)
    connections.clear()
  }
}
