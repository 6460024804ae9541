/*
 * Gives the app sockets and HTTP requests through `ws` and Node's fetch. Sockets are kept under
 * the id that the caller chose, and their events go out through emit with that id. For fetch, the
 * caller passes a NativeResponse to a NativeRequest, whose start method stores the result in it
 * for the getters to read.
 */
import { WebSocket } from 'ws'
import { EventEmitter } from './EventEmitter'

type Emit = (event: string, details: object) => void

/** Creates the native part of `WebSocket`. */
export function createWebSocketModule(emit: Emit) {
  const sockets = new Map<number, WebSocket>()
  return {
    connect(address: string, _: unknown, __: unknown, id: number) {
      const socket = new WebSocket(address)
      sockets.set(id, socket)
      socket
        .on('open', () => emit('websocketOpen', { id, protocol: '' }))
        .on('message', (data) => emit('websocketMessage', { id, type: 'text', data: String(data) }))
        .on('close', (code) => emit('websocketClosed', { id, code, reason: '' }))
        .on('error', ({ message }) => emit('websocketFailed', { id, message }))
    },
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    close: (_: number, __: string, id: number) => sockets.get(id)?.close(),
    closeAll() {
      // Drops the connection at once, whereas close would first go through the closing handshake.
      for (const socket of sockets.values()) socket.terminate()
    },
  }
}

interface Request {
  method?: string
  headers?: [string, string][]
}

class NativeResponse extends EventEmitter {
  result?: Response
  bodyUsed = false

  get _rawHeaders() {
    return [...(this.result?.headers ?? [])]
  }
  get status() {
    return this.result?.status
  }
  get statusText() {
    return this.result?.statusText
  }
  get url() {
    return this.result?.url
  }
  get redirected() {
    return this.result?.redirected
  }
  text() {
    return this.result?.text()
  }
  arrayBuffer() {
    return this.result?.arrayBuffer()
  }
  async startStreaming() {
    // Waits for the whole body and returns it as one chunk. Without a result, the chunk is empty.
    return new Uint8Array((await this.arrayBuffer()) ?? [])
  }
  cancelStreaming() {}
}

class NativeRequest {
  private readonly abortController = new AbortController()

  constructor(private readonly response: NativeResponse) {}

  async start(address: string, { method, headers }: Request, body: Uint8Array<ArrayBuffer> | null) {
    const { signal } = this.abortController
    // Resolves when the headers have arrived, before the body is read. Until then the getters give
    // undefined, and a call of cancel makes this await reject.
    this.response.result = await fetch(address, { method, headers, body, signal })
    return this.response
  }

  cancel() {
    this.abortController.abort()
  }
}

/** The native part of `fetch`. */
export const fetchModule = { NativeRequest, NativeResponse }
