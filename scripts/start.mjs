// Starts the app in a browser and the local server: `npm start`.
import { setTimeout as wait } from 'node:timers/promises'
import { installPackages } from './install.mjs'
import { findFreePort } from './ports.mjs'
import { fail, start } from './run.mjs'

await installPackages()

/**
 * Both ports are settled before either process starts, because each process is given the address
 * of the other.
 */
const appPort = await findFreePort(Number(process.env.APP_PORT ?? 8081))
const serverPort = await findFreePort(Number(process.env.PORT ?? 4321))
const appAddress = `http://localhost:${appPort}`

const processes = []

/**
 * Ends everything together: a signal comes here with code 0, and a child that exits passes on its
 * own code, so neither process keeps running without the other.
 */
function stopAll(code = 0) {
  for (const child of processes) child.kill('SIGTERM')
  process.exit(code)
}

function startProcess(name, program, args, env) {
  const child = start(program, args, { env })
  child.on('error', (error) => fail(`The ${name} could not be started: ${error.message}`))
  // The code is null if a signal ended the child, which counts as a failure here.
  child.on('exit', (code) => stopAll(code ?? 1))
  processes.push(child)
}

process.on('SIGINT', () => stopAll())
process.on('SIGTERM', () => stopAll())

startProcess('local server', 'node', ['scripts/server.mjs', ...process.argv.slice(2)], {
  PORT: String(serverPort),
  APP_URL: appAddress,
})
startProcess('app', 'expo', ['start', '--port', String(appPort)], {
  API_URL: process.env.API_URL ?? `http://localhost:${serverPort}/graphql`,
  METEOR_CONNECT_URL: process.env.METEOR_CONNECT_URL ?? `ws://localhost:${serverPort}/websocket`,
})

/**
 * Requests the first page and its bundle. Building the bundle takes long, and users would otherwise have to
 * wait for it.
 */
async function buildFirstBundle() {
  const page = await fetch(appAddress).then((answer) => answer.text())
  // The address comes from HTML, where `&` is written as `&amp;`, so it is decoded before the
  // request.
  const script = /<script src="([^"]+)"/.exec(page)?.[1]
  if (!script) throw new Error('the page names no script')
  const bundle = await fetch(new URL(script.replaceAll('&amp;', '&'), appAddress))
  // Reading the whole body waits until the bundle has arrived completely.
  await bundle.arrayBuffer()
  if (!bundle.ok) throw new Error('the bundle could not be built')
}

for (let attempt = 0; ; attempt++) {
  try {
    await buildFirstBundle()
    break
  } catch (error) {
    // Attempt 120 is the 121st try, after 120 pauses of 500 ms, so at least 60 seconds have
    // passed.
    if (attempt === 120) fail(`The app does not answer at ${appAddress}: ${error.message}`)
    await wait(500)
  }
}
console.log(`\nTavi Ro is ready: ${appAddress}\n`)
