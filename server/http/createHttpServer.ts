import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http'
import { json } from 'node:stream/consumers'
import { toRefusal } from '../base/refusal.ts'
import { renderMailsPage } from '../mails/renderMailsPage.ts'
import { settings } from '../settings.ts'
import { executeGraphqlRequest, type GraphqlRequest } from './graphql.ts'
import { findPicture } from './pictures.ts'

/** Allows requests from the web version of the app, which has a different origin. */
const CORS_HEADERS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': 'content-type, appsecret, authorization',
  'Access-Control-Max-Age': '86400',
}

const LOCAL_ADDRESSES = ['127.0.0.1', '::1', '::ffff:127.0.0.1']

/**
 * Matches the host names of this computer. Other names are refused to prevent DNS rebinding, where a website
 * points its own domain to this server.
 */
const LOCAL_HOST = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/i

function answerJson(response: ServerResponse, status: number, body: object) {
  const text = JSON.stringify(body)
  response.writeHead(status, { ...CORS_HEADERS, 'Content-Type': 'application/json' }).end(text)
}

const MAX_REQUEST_BYTES = 1024 * 1024

const headerText = (value: string | string[] | undefined) => String(value ?? '')

async function serveGraphql(request: IncomingMessage, response: ServerResponse) {
  if (headerText(request.headers.appsecret) !== settings.appSecret) {
    return answerJson(response, 401, { errors: [{ message: 'Not allowed' }] })
  }
  const isShort = Number(request.headers['content-length']) <= MAX_REQUEST_BYTES
  const body = isShort ? await json(request).catch(() => null) : null
  const token = headerText(request.headers.authorization)
  answerJson(response, 200, executeGraphqlRequest((body ?? {}) as GraphqlRequest, token))
}

function servePicture(response: ServerResponse, name: string) {
  const picture = findPicture(name)
  if (!picture) return response.writeHead(404).end()
  response.writeHead(200, {
    ...CORS_HEADERS,
    'Content-Type': picture.type,
    'X-Content-Type-Options': 'nosniff',
    'Cache-Control': 'max-age=31536000, immutable',
  })
  response.end(picture.bytes)
}

/** Shows the stored mails. Their links give access to accounts, so only this computer may open the page. */
function serveMails(request: IncomingMessage, response: ServerResponse) {
  const isLocal = LOCAL_ADDRESSES.includes(request.socket.remoteAddress ?? '')
  if (!isLocal || !LOCAL_HOST.test(headerText(request.headers.host))) {
    return response.writeHead(404).end()
  }
  response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' }).end(renderMailsPage())
}

export function createHttpServer(): Server {
  return createServer((request, response) => {
    const [pathname = ''] = (request.url ?? '').split('?')
    if (request.method === 'OPTIONS') return response.writeHead(204, CORS_HEADERS).end()
    if (request.method === 'POST' && pathname === '/graphql') {
      // Without this handler, an answer that is too long for a string would end the process.
      return serveGraphql(request, response).catch((error) =>
        answerJson(response, 500, { errors: [{ message: toRefusal(error).reason }] }),
      )
    }
    if (pathname.startsWith('/files/')) return servePicture(response, pathname.slice(7))
    if (pathname === '/mails') return serveMails(request, response)
    response.writeHead(404).end()
  })
}
