import type { ExpoConfig } from 'expo/config'

/** What a build is told about the world outside; without a value the feature behind it stays off. */
const buildValues = {
  ENV: 'development',
  API_URL: 'http://localhost:4321/graphql',
  METEOR_CONNECT_URL: 'ws://localhost:4321/websocket',
  API_APP_VERSION: '',
  API_APP_SECRET: '',
}

const config: ExpoConfig = {
  name: 'TRFinance',
  slug: 'tavi-ro',
  version: '1.1.0',
  scheme: 'taviro',
  orientation: 'default',
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  extra: Object.fromEntries(
    Object.entries(buildValues).map(([key, value]) => [key, process.env[key] ?? value]),
  ),
}

export default config
