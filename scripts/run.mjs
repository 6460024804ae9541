import { spawn } from 'node:child_process'
import { delimiter, join } from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('..', import.meta.url))

/** Programs of the project come before the machine's, so that every script runs on the project's own Node. */
const environment = {
  ...process.env,
  PATH: [join(root, 'node_modules', '.bin'), process.env.PATH].join(delimiter),
  EXPO_NO_TELEMETRY: '1',
}

/** Starts a program in the project's folder; what it says goes to the terminal. */
export const start = (program, args, { env = {}, stdin = 'inherit' } = {}) =>
  spawn(program, args, {
    cwd: root,
    stdio: [stdin, 'inherit', 'inherit'],
    shell: process.platform === 'win32',
    env: { ...environment, ...env },
  })

/** Waits for the end of a program; answers its exit code. */
export function run(program, args, env) {
  return new Promise((resolve, reject) => {
    const child = start(program, args, { env })
    child.on('error', reject)
    child.on('exit', (code, signal) => resolve(signal ? 1 : (code ?? 1)))
  })
}

/** Says in one sentence what is wrong and ends the script. */
export function fail(sentence) {
  console.error(`\n${sentence}`)
  process.exit(1)
}

/** Runs the steps in order and ends the script at the first one that fails. */
export async function runSteps(steps) {
  for (const { title, program, args, env } of steps) {
    console.log(`\n${title}`)
    const code = await run(program, args, env)
    if (code !== 0) fail(`Failed: ${title.toLowerCase()} (exit code ${code}).`)
  }
}
