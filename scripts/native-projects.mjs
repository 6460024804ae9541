// Checks that the Android and iOS projects can be generated: `npm run projects:native`.
import { cpSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { installPackages } from './install.mjs'
import { root, runSteps } from './run.mjs'

const SIGN_IN_PLIST = `<plist version="1.0"><dict>
  <key>REVERSED_CLIENT_ID</key><string>com.googleusercontent.apps.sample</string>
</dict></plist>`

/** All build values that change the projects. `app.config.ts` reads them. */
const ALL_BUILD_VALUES = {
  ENV: 'production',
  BUILD_NUMBER: '2',
  IOS_APP_NAME: 'Sample',
  ANDROID_PACKAGE_NAME: 'com.example.sample',
  LINK_DOMAIN: 'app.example.com',
  FACEBOOK_APP_ID: '1',
  APPLE_TEAM_ID: 'SAMPLE1234',
  APPLE_CRITICAL_ALERTS: '1',
  GOOGLE_SERVICES_JSON: './google-services.json',
  GOOGLE_SERVICE_INFO_PLIST: './GoogleService-Info.plist',
  SENTRY_AUTH_TOKEN: 'sample',
  SENTRY_ORG: 'sample',
  SENTRY_PROJECT: 'sample',
}

await installPackages()

const folder = mkdtempSync(join(tmpdir(), 'tavi-ro-native-'))
process.on('exit', () => rmSync(folder, { recursive: true }))
for (const part of ['app.config.ts', 'package.json', 'src/core/assets/images']) {
  cpSync(join(root, part), join(folder, part), { recursive: true })
}
symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'), 'junction')
writeFileSync(join(folder, 'google-services.json'), '{}')
writeFileSync(join(folder, 'GoogleService-Info.plist'), SIGN_IN_PLIST)

const createProjectStep = (title, env) => ({
  title,
  program: 'expo',
  args: ['prebuild', folder, '--clean', '--no-install'],
  // Expo leaves its unpacked template in the temporary folder, so use one that is deleted at the end.
  env: { CI: '1', EXPO_OFFLINE: '1', TMPDIR: folder, ...env },
})
await runSteps([
  createProjectStep('Native projects without build values', {}),
  createProjectStep('Native projects with every build value', ALL_BUILD_VALUES),
])
