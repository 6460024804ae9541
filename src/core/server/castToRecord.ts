/**
 * The type that a query result must have to be cast to `RecordType`. The query must select every field, also
 * in nested objects, but each field may be null: the schema declares all fields as nullable, although the
 * server always sends them.
 */
type QueryResultFor<RecordType> = RecordType extends string
  ? string
  : RecordType extends readonly (infer Item)[]
    ? readonly (QueryResultFor<Item> | null)[]
    : RecordType extends object
      ? { [Field in keyof RecordType]-?: QueryResultFor<RecordType[Field]> | null }
      : RecordType

/**
 * Casts a query result to a record type. This does not compile if the query leaves out a field of the record.
 */
export const castToRecord = <RecordType>(result: QueryResultFor<RecordType>) => result as RecordType
