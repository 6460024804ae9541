import type { ExpoConfig } from 'expo/config'

const config: ExpoConfig = {
  name: 'TRFinance',
  slug: 'tavi-ro',
  version: '1.1.0',
  scheme: 'taviro',
  orientation: 'default',
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
}

export default config
