// Shows the interface kit in a browser: `npm run kit`. The page of the app's development server always loads
// the app. This server responds with a page that loads the kit instead, and forwards all other requests.
import { createServer, request } from 'node:http'
import { connect } from 'node:net'
import { installPackages } from './install.mjs'
import { findFreePort } from './ports.mjs'
import { start } from './run.mjs'

await installPackages()

const kitPort = await findFreePort(Number(process.env.KIT_PORT ?? 8091))
const bundlerPort = await findFreePort(kitPort + 1)

// Without input from the keyboard, the bundler does not offer commands, which would open the app.
const bundler = start('expo', ['start', '--port', String(bundlerPort)], { stdin: 'ignore' })
bundler.on('exit', (code) => process.exit(code ?? 1))
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => bundler.kill('SIGTERM'))

const target = { host: 'localhost', port: bundlerPort }

async function loadKitPage() {
  const page = await fetch(`http://localhost:${bundlerPort}`).then((response) => response.text())
  return page.replace(/src="[^"?]+\.bundle/, 'src="/kit/index.bundle')
}

const server = createServer(async (incoming, response) => {
  if (incoming.url === '/' || incoming.url?.startsWith('/?')) {
    response.setHeader('content-type', 'text/html')
    response.end(
      await loadKitPage().catch(() => 'The bundler is still starting: load the page again.'),
    )
    return
  }
  const forwarded = request({
    ...target,
    path: incoming.url,
    method: incoming.method,
    headers: incoming.headers,
  })
  forwarded.on('response', (forwardedResponse) => {
    response.writeHead(forwardedResponse.statusCode ?? 502, forwardedResponse.headers)
    forwardedResponse.pipe(response)
  })
  forwarded.on('error', () => response.writeHead(502).end())
  incoming.pipe(forwarded)
})

// Changed files are reported to the page through a WebSocket.
server.on('upgrade', (incoming, socket) => {
  const forwarded = connect(target, () => {
    const headers = incoming.rawHeaders.map((part, at) =>
      at % 2 === 0 ? `${part}: ` : `${part}\r\n`,
    )
    forwarded.write(`GET ${incoming.url} HTTP/1.1\r\n${headers.join('')}\r\n`)
    socket.pipe(forwarded).pipe(socket)
  })
  forwarded.on('error', () => socket.destroy())
  socket.on('error', () => forwarded.destroy())
})

server.listen(kitPort, () => console.log(`\nThe interface kit is at http://localhost:${kitPort}\n`))
