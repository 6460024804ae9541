import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { fail, root, run } from './run.mjs'

const stamp = join(root, 'node_modules', '.installed')

/** Installs the project's packages unless the installed ones are those of the lock file. */
export async function installPackages() {
  const major = Number(process.versions.node.split('.')[0])
  if (major < 20) fail(`Node 20 or later is needed; this is ${process.version}.`)

  const wanted = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .update(`${process.platform} ${process.arch}`)
    .digest('hex')
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return

  console.log('Installing packages ...')
  // `ci` begins by deleting everything: right for a new checkout, slow and disruptive for one in use.
  const command = existsSync(join(root, 'node_modules')) ? ['install', '--no-save'] : ['ci']
  const code = await run('npm', [...command, '--no-fund', '--no-audit', '--loglevel=error'])
  if (code !== 0) fail('The packages could not be installed. Is the npm registry reachable?')
  writeFileSync(stamp, wanted)
}
