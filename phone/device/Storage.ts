/** The data that a phone keeps while the app is closed. */
export interface Storage {
  /** The folder of the databases. */
  folder: string
  secrets: Map<string, string>
}
