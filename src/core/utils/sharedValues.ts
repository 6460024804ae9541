/** What a mounted screen can offer to parts of the app that lie beside it. None does so far. */
interface SharedFields {
  /** The transaction list's query, so that a change made in the chat shows beside it on a tablet. */
  getTransactionsAPIHookRef: { refetch: () => unknown }
}

const values: Partial<SharedFields> = {}

export const SharedValues = {
  set<Field extends keyof SharedFields>(field: Field, value: SharedFields[Field] | undefined) {
    values[field] = value
    return value
  },
  get: <Field extends keyof SharedFields>(field: Field) => values[field],
}

export function refetchTransactions() {
  SharedValues.get('getTransactionsAPIHookRef')?.refetch()
}
