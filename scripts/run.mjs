import { spawn } from 'node:child_process'
import { delimiter, join } from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('..', import.meta.url))

/** Programs of the project come first, so that every script runs on the project's own version of Node. */
const environment = {
  ...process.env,
  PATH: [join(root, 'node_modules', '.bin'), process.env.PATH].join(delimiter),
  EXPO_NO_TELEMETRY: '1',
}

/** Starts a program in the project's folder. Its output goes to the terminal. */
export const start = (program, args, { env = {}, stdin = 'inherit' } = {}) =>
  spawn(program, args, {
    cwd: root,
    stdio: [stdin, 'inherit', 'inherit'],
    shell: process.platform === 'win32',
    env: { ...environment, ...env },
  })

/** Runs a program and returns its exit code. */
export function run(program, args, env) {
  return new Promise((resolve, reject) => {
    const child = start(program, args, { env })
    child.on('error', reject)
    child.on('exit', (code, signal) => resolve(signal ? 1 : (code ?? 1)))
  })
}

/** Prints an error message and ends the script. */
export function fail(message) {
  console.error(`\n${message}`)
  process.exit(1)
}

/** Runs the steps in order. Ends the script when one fails. */
export async function runSteps(steps) {
  for (const { title, program, args, env } of steps) {
    console.log(`\n${title}`)
    const code = await run(program, args, env)
    if (code !== 0) fail(`Failed: ${title.toLowerCase()} (exit code ${code}).`)
  }
}
