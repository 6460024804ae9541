/** The only function that the app calls directly. */
declare module 'react-dom' {
  export function flushSync(change: () => void): void
}
