interface Section<Header, Row> {
  date: Header
  data?: readonly Row[] | null
}

/** One flat list with every section's header before its rows, for lists with sticky headers. */
export function convertDataToList<Header, Row>(
  sections: readonly Section<Header, Row>[] = [],
): (Header | Row)[] {
  return sections.flatMap<Header | Row>(({ date, data }) => [date, ...(data ?? [])])
}
