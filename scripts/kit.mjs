// The page of the interface kit in a browser: `npm run kit`.
// The app's development server also builds bundles of other entry files, but its page always names
// the app's: this server gives the kit a page of its own and passes everything else on.
import { createServer, request } from 'node:http'
import { connect } from 'node:net'
import { installPackages } from './install.mjs'
import { freePort } from './ports.mjs'
import { start } from './run.mjs'

await installPackages()

const kitPort = await freePort(Number(process.env.KIT_PORT ?? 8091))
const bundlerPort = await freePort(kitPort + 1)

// Without a keyboard it offers no commands: they would open the app.
const bundler = start('expo', ['start', '--port', String(bundlerPort)], { stdin: 'ignore' })
bundler.on('exit', (code) => process.exit(code ?? 1))
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => bundler.kill('SIGTERM'))

const target = { host: 'localhost', port: bundlerPort }

async function kitPage() {
  const page = await fetch(`http://localhost:${bundlerPort}`).then((answer) => answer.text())
  return page.replace(/src="[^"?]+\.bundle/, 'src="/kit/index.bundle')
}

const server = createServer(async (asked, answer) => {
  if (asked.url === '/' || asked.url?.startsWith('/?')) {
    answer.setHeader('content-type', 'text/html')
    answer.end(await kitPage().catch(() => 'The bundler is still starting: load the page again.'))
    return
  }
  const passed = request({
    ...target,
    path: asked.url,
    method: asked.method,
    headers: asked.headers,
  })
  passed.on('response', (got) => {
    answer.writeHead(got.statusCode ?? 502, got.headers)
    got.pipe(answer)
  })
  passed.on('error', () => answer.writeHead(502).end())
  asked.pipe(passed)
})

// Changed files reach the page through a socket.
server.on('upgrade', (asked, socket) => {
  const passed = connect(target, () => {
    const headers = asked.rawHeaders.map((part, at) => (at % 2 === 0 ? `${part}: ` : `${part}\r\n`))
    passed.write(`GET ${asked.url} HTTP/1.1\r\n${headers.join('')}\r\n`)
    socket.pipe(passed).pipe(socket)
  })
  passed.on('error', () => socket.destroy())
  socket.on('error', () => passed.destroy())
})

server.listen(kitPort, () => console.log(`\nThe interface kit is at http://localhost:${kitPort}\n`))
