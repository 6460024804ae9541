/**
 * What a request says beside its operation. Our server can use it and others pass it over, where headers of their
 * own would keep browsers from asking them at all.
 */
export interface Extensions {
  /** Where the device's clocks stand: the offset in an operation's arguments is wrong for half of the year. */
  timeZone?: string
  /** Of the payment to be recorded: the same whenever that is asked for again. */
  paymentId?: string
  /**
   * When the user pressed for each edited group of fields, by the server's clock. Fields without a time here are only
   * sent because the document asks for them.
   */
  editTimes?: Record<string, number>
  /** Names what is to be created, the same in every attempt: the server creates it once. */
  creationId?: string
  /**
   * The amounts that an edited jar may have had when the user changed it, by field, such as "play amount". If it has
   * another one, the server keeps that: a transaction has changed the jar since.
   */
  replaces?: Record<string, unknown[]>
}
