import { category, MAPPED_COLORS } from '@/core/utils/category'

/** A category with its share of a card's total. */
interface CategoryRow {
  category: string
  percentAmount: number
  color: string
}

/** A member of a group with an amount. */
interface MemberRow {
  userProfile: { _id: string; name: string }
  amount: number
  color: string
}

export type StoryRow = CategoryRow | MemberRow

/** The server leaves none of the fields open that its schema could. */
type Answered<Entry> = readonly (Entry | null)[] | null | undefined

interface CategoryShare {
  category: string | null
  percent: number | null
}

interface MemberAmount {
  amount: number | null
  userProfile: { _id: string | null; name: string | null } | null
}

export const toCategoryRows = (shares: Answered<CategoryShare>): CategoryRow[] =>
  (shares ?? []).map((share) => {
    const code = share?.category ?? ''
    return { category: code, percentAmount: share?.percent ?? 0, color: category(code).color }
  })

export const toMemberRows = (amounts: Answered<MemberAmount>): MemberRow[] =>
  (amounts ?? []).map((entry, index) => ({
    userProfile: { _id: entry?.userProfile?._id ?? '', name: entry?.userProfile?.name ?? '' },
    amount: entry?.amount ?? 0,
    color: MAPPED_COLORS[index % MAPPED_COLORS.length] ?? '',
  }))
