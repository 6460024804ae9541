/**
 * Data that a request sends in addition to its GraphQL operation. It is part of the body, because browsers block
 * requests with custom headers that a server does not allow.
 */
export interface RequestExtensions {
  /** The device's time zone. The current offset alone would give a wrong day for some records before a clock change. */
  timeZone?: string
  /** Identifies the payment to record. Every attempt sends the same id. */
  paymentId?: string
  /**
   * When the user saved each edited group of fields, by the server's clock. Fields without a time were not edited: they are
   * only sent because the GraphQL operation requires them.
   */
  editTimes?: Record<string, number>
  /** Identifies the record to create. Every attempt sends the same id, so that the server creates only one record. */
  creationId?: string
  /**
   * The amounts that an edited jar may have had when the user changed it, by field, such as "play amount". If the jar has
   * another amount by now, a transaction has changed it, and the server keeps that amount.
   */
  replaces?: Record<string, unknown[]>
}
