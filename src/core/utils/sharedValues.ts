/** Values that a mounted screen can share with other parts of the app. No screen sets them yet. */
interface SharedFields {
  /** The query of the transaction list. The chat refetches it, because tablets show both side by side. */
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
