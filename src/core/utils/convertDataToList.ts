interface Section<Header, Row> {
  date: Header
  data?: readonly Row[] | null
}

/**
 * Flattens sections into one list, with each header before its rows. Lists with sticky headers need this
 * format.
 */
export function convertDataToList<Header, Row>(
  sections: readonly Section<Header, Row>[] = [],
): (Header | Row)[] {
  return sections.flatMap<Header | Row>(({ date, data }) => [date, ...(data ?? [])])
}
