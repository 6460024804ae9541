import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { fail, root, run } from './run.mjs'

const stampFile = join(root, 'node_modules', '.installed')

/** Installs the packages of the lock file, unless they are installed already. */
export async function installPackages() {
  const major = Number(process.versions.node.split('.')[0])
  if (major < 20) fail(`Node 20 or later is needed; this is ${process.version}.`)

  const expectedStamp = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .update(`${process.platform} ${process.arch}`)
    .digest('hex')
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === expectedStamp) return

  console.log('Installing packages ...')
  // `npm ci` deletes all packages first, which is slow and breaks programs that are using them.
  const command = existsSync(join(root, 'node_modules')) ? ['install', '--no-save'] : ['ci']
  const code = await run('npm', [...command, '--no-fund', '--no-audit', '--loglevel=error'])
  if (code !== 0) fail('The packages could not be installed. Is the npm registry reachable?')
  writeFileSync(stampFile, expectedStamp)
}
