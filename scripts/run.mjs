import { spawn } from 'node:child_process'
import { delimiter, join } from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('..', import.meta.url))

/** Programs of the project come before the machine's, so that every script runs on the project's own Node. */
export const environment = {
  ...process.env,
  PATH: [join(root, 'node_modules', '.bin'), process.env.PATH].join(delimiter),
  EXPO_NO_TELEMETRY: '1',
}

/** Runs a program in the project's folder and ends with its exit code as the result. */
export function run(program, args, { env = {}, ...options } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(program, args, {
      cwd: root,
      stdio: 'inherit',
      shell: process.platform === 'win32',
      env: { ...environment, ...env },
      ...options,
    })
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
    const code = await run(program, args, { env })
    if (code !== 0) fail(`Failed: ${title.toLowerCase()} (exit code ${code}).`)
  }
}
