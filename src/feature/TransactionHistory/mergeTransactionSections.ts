/*
 * Joins transaction sections with the same group id into one, so that a list loaded in pages shows
 * each period once.
 */
import type { SectionId, TransactionSection } from '@/core/types/transaction'

/**
 * A missing part leaves an empty place instead of being dropped, so a week 5 and a month 5 get
 * different keys.
 */
export const getSectionKey = ({ date, week, month, year }: SectionId) =>
  [date, week, month, year].join(' ')

/** Merges sections that span several pages, such as a day with many transactions. */
export function mergeTransactionSections(
  sections: readonly TransactionSection[],
): TransactionSection[] {
  // A Map keeps the order of first insertion, so a merged section stays where it first appeared.
  const merged = new Map<string, TransactionSection>()
  for (const section of sections) {
    const key = getSectionKey(section.groupId)
    const existing = merged.get(key)
    merged.set(
      key,
      existing
        ? { ...existing, transactions: [...existing.transactions, ...section.transactions] }
        : section,
    )
  }
  return [...merged.values()]
}
