// Builds the Android and iOS bundles as for a release: `npm run bundle:native`.
import { installPackages } from './install.mjs'
import { runSteps } from './run.mjs'

await installPackages()
await runSteps([
  {
    title: 'Android and iOS bundles',
    program: 'expo',
    args: ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', 'dist/native'],
    env: { CI: '1' },
  },
])
