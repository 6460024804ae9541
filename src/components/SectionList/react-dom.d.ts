/** All that the app asks of it by itself; the rest goes through react-native. */
declare module 'react-dom' {
  export function flushSync(change: () => void): void
}
