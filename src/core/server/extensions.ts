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
  /** Of a change, and of those before it that were never answered: should they still arrive, they are not done. */
  changeId?: string
  overtakes?: string[]
  /** Of what is always sent whole: the fields that are changed, each with the values that it may have had. */
  replaces?: Record<string, unknown[]>
}
