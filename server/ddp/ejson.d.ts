/**
 * Types the two `ejson` functions used here; parsed values stay `unknown` until checked.
 */
declare module 'ejson' {
  const EJSON: { parse(text: string): unknown; stringify(value: unknown): string }
  export default EJSON
}
