/** What a phone keeps while the app is closed. */
export interface Storage {
  /** Holds the databases. */
  folder: string
  secrets: Map<string, string>
}
