/** Ports of the journeys, apart from those of `npm start`, so that both can run at a time. */
const APP_PORT = '8190'
const SERVER_PORT = '4390'

/** Builds the browser form as it would be released and walks through it. */
export const journeySteps = (chromium, files = []) => [
  {
    title: 'Browser bundle',
    program: 'expo',
    args: ['export', '--platform', 'web', '--output-dir', 'dist/web'],
    env: {
      CI: '1',
      API_URL: `http://localhost:${SERVER_PORT}/graphql`,
      METEOR_CONNECT_URL: `ws://localhost:${SERVER_PORT}/websocket`,
    },
  },
  {
    title: 'Journeys in a browser',
    program: 'jest',
    args: ['--config', 'e2e/jest.config.js', '--runInBand', ...files],
    env: { CHROMIUM_PATH: chromium, APP_PORT, SERVER_PORT },
  },
]
