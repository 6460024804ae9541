/**
 * Data that a request sends in addition to its GraphQL operation. It is sent in the request body, because
 * browsers block custom headers unless the server allows them.
 */
export interface RequestExtensions {
  /**
   * The name of the device's time zone. The current offset would be wrong for records from before the last
   * daylight saving change.
   */
  timeZone?: string
  /**
   * The id of the payment to record. A retry sends the same id, so that the server records the payment only
   * once.
   */
  paymentId?: string
  /**
   * The time at which the user saved each edited group of fields, by the server's clock. Fields without a
   * time were not edited. They are sent only because the GraphQL operation requires them.
   */
  editTimes?: Record<string, number>
  /**
   * The id of the record to create. A retry sends the same id, so that the server creates only one record.
   */
  creationId?: string
  /**
   * The amounts that the user may have seen before editing a jar, by field, such as "play amount". If the jar
   * now has a different amount, a transaction has changed it since, and the server keeps the new amount.
   */
  replaces?: Record<string, unknown[]>
}
