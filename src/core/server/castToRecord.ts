/**
 * The type of a query result that can be cast to `RecordType`. It must contain every field of the record, also in
 * nested objects. Each field may be null, because the schema declares all fields as nullable, although the server
 * always sends them.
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
