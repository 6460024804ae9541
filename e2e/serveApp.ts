/*
 * Serves one folder over HTTP on the local machine and hands back a function that stops the
 * server.
 */
import { createReadStream, existsSync, statSync } from 'node:fs'
import { createServer } from 'node:http'
import { extname, join, normalize } from 'node:path'

const FOLDER = join(__dirname, '..', process.env.APP_FOLDER ?? '')
const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.webp': 'image/webp',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.woff2': 'font/woff2',
}

/**
 * Serves the built app. Responds with the main page if the path is not a file, because the app handles mailed
 * links itself.
 */
export async function serveApp(port: number) {
  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost')
    const file = join(FOLDER, normalize(decodeURIComponent(pathname)))
    // `statSync` throws if the path does not exist, so `existsSync` has to come first. A folder is
    // not a file either, so "/" gets `index.html`.
    const isFile = file.startsWith(FOLDER) && existsSync(file) && statSync(file).isFile()
    const servedFile = isFile ? file : join(FOLDER, 'index.html')
    response.setHeader('content-type', TYPES[extname(servedFile)] ?? 'application/octet-stream')
    createReadStream(servedFile).pipe(response)
  })
  // A port that is taken is reported as an "error" event, not thrown, so without this listener the
  // caller would not get a rejected promise.
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, '127.0.0.1', resolve)
  })
  return () => new Promise<void>((resolve) => server.close(() => resolve()))
}
