import type { SectionId, TransactionSection } from '@/core/types/transaction'

export const sectionKey = ({ date, week, month, year }: SectionId) =>
  [date, week, month, year].join(' ')

/** A day, week or month that begins on one page and goes on on the next is one section. */
export function mergeSections(sections: readonly TransactionSection[]): TransactionSection[] {
  const merged = new Map<string, TransactionSection>()
  for (const section of sections) {
    const key = sectionKey(section.groupId)
    const known = merged.get(key)
    merged.set(
      key,
      known
        ? { ...known, transactions: [...known.transactions, ...section.transactions] }
        : section,
    )
  }
  return [...merged.values()]
}
