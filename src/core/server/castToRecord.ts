/**
 * The query result that is needed for a record: every field must be selected, also in nested objects. All
 * fields are nullable in the schema, although the server always sends them.
 */
type QueryResultFor<RecordType> = RecordType extends string
  ? string
  : RecordType extends readonly (infer Item)[]
    ? readonly (QueryResultFor<Item> | null)[]
    : RecordType extends object
      ? { [Field in keyof RecordType]-?: QueryResultFor<RecordType[Field]> | null }
      : RecordType

/** Casts a query result to a record type. It does not compile if the query does not select all fields. */
export const castToRecord = <RecordType>(result: QueryResultFor<RecordType>) => result as RecordType
