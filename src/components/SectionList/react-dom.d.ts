/** Declares the only function that the app uses, because the package has no types of its own. */
declare module 'react-dom' {
  export function flushSync(change: () => void): void
}
