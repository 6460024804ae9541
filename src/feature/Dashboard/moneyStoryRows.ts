import { category, MAPPED_COLORS } from '@/core/utils/category'

/** A category and its percentage of the total. */
interface CategoryRow {
  category: string
  percentAmount: number
  color: string
}

/** A group member, with the amount that the member owes or is owed. */
interface MemberRow {
  userProfile: { _id: string; name: string }
  amount: number
  color: string
}

export type StoryRow = CategoryRow | MemberRow

/** The schema allows nulls and missing lists, although the server never sends them. */
type ServerList<Entry> = readonly (Entry | null)[] | null | undefined

interface CategoryShare {
  category: string | null
  percent: number | null
}

interface MemberAmount {
  amount: number | null
  userProfile: { _id: string | null; name: string | null } | null
}

export const toCategoryRows = (categoryShares: ServerList<CategoryShare>): CategoryRow[] =>
  (categoryShares ?? []).map((share) => {
    const code = share?.category ?? ''
    return { category: code, percentAmount: share?.percent ?? 0, color: category(code).color }
  })

export const toMemberRows = (memberAmounts: ServerList<MemberAmount>): MemberRow[] =>
  (memberAmounts ?? []).map((member, index) => ({
    userProfile: { _id: member?.userProfile?._id ?? '', name: member?.userProfile?.name ?? '' },
    amount: member?.amount ?? 0,
    color: MAPPED_COLORS[index % MAPPED_COLORS.length] ?? '',
  }))
