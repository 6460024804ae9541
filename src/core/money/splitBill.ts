import { type Hundredths, sumHundredths, toAmount, toHundredths } from './hundredths.ts'

/** One member's share of a bill. */
export interface Share {
  isSelected: boolean
  /** Whether the user typed this share. Typed shares do not change when the rest of the bill is split again. */
  isEdit: boolean
  /** Whether this share made the total exceed the bill. */
  isError?: boolean
  /** A number with "." as its decimal mark and at most two decimals. */
  amount: string
}

/** Divides a total into equal parts. The last part takes the rounding difference and is never negative. */
function divide(total: Hundredths, count: number): Hundredths[] {
  const nearest = Math.round(total / count)
  const part = nearest * (count - 1) > total ? Math.floor(total / count) : nearest
  return Array.from({ length: count }, (_, index) =>
    index === count - 1 ? total - part * (count - 1) : part,
  )
}

const formatPart = (part: Hundredths) => toAmount(part).toFixed(2)

/** Splits an amount evenly: 10 between three members gives "3.33", "3.33" and "3.34". */
export const splitEvenly = (amount: number, partCount: number): string[] =>
  divide(toHundredths(amount), partCount).map((part, index) =>
    index === partCount - 1 ? formatPart(part) : String(toAmount(part)),
  )

/** Splits a bill evenly between the selected members and discards the typed shares. */
export function resetToEvenSplit<Member extends Share>(
  members: readonly Member[],
  billAmount: number,
) {
  const parts = splitEvenly(billAmount, members.filter((member) => member.isSelected).length)
  return members.map((member) => ({
    ...member,
    isEdit: false,
    isError: false,
    amount: (member.isSelected && parts.shift()) || '0',
  }))
}

export const selectAll = <Member extends Share>(members: readonly Member[], billAmount: number) =>
  resetToEvenSplit(
    members.map((member) => ({ ...member, isSelected: true })),
    billAmount,
  )

export const deselectAll = <Member extends Share>(members: readonly Member[]) =>
  members.map((member) => ({
    ...member,
    isSelected: false,
    isEdit: false,
    isError: false,
    amount: '0',
  }))

const sumShares = (members: readonly Share[]) =>
  sumHundredths(
    members.filter((member) => member.isSelected).map((member) => toHundredths(member.amount)),
  )

/** Splits the rest of the bill evenly between the selected members whose share the user has not typed. */
export function splitRemainder<Member extends Share>(
  members: readonly Member[],
  billAmount: number,
) {
  const isUntyped = (member: Share) => member.isSelected && !member.isEdit
  const rest = toHundredths(billAmount) - sumShares(members.filter((member) => member.isEdit))
  const parts = divide(Math.max(rest, 0), members.filter(isUntyped).length)
  return members.map((member) => ({
    ...member,
    isError: false,
    amount: isUntyped(member)
      ? rest > 0
        ? formatPart(parts.shift() ?? 0)
        : '0'
      : member.isSelected
        ? member.amount
        : '0',
  }))
}

/**
 * Selects or deselects a member and splits the bill again. Discards the member's typed share. Otherwise the
 * member would return with a typed share of "0".
 */
export const toggleMember = <Member extends Share>(
  members: readonly Member[],
  index: number,
  billAmount: number,
) =>
  splitRemainder(
    members.map((member, position) =>
      position === index ? { ...member, isSelected: !member.isSelected, isEdit: false } : member,
    ),
    billAmount,
  )

/** Sets a member's share to the typed text, without changing the other shares. */
export const setShare = <Member extends Share>(
  members: readonly Member[],
  index: number,
  typedAmount: string,
) =>
  members.map((member, position) =>
    position === index
      ? { ...member, amount: typedAmount.replace(/\.$/, ''), isEdit: true }
      : member,
  )

/**
 * Sets a member's share and splits the rest of the bill between the others. Marks the share as an error if the
 * total exceeds the bill. An unchanged share does not affect the others, because a saved bill may be split
 * unevenly.
 */
export function applyTypedShare<Member extends Share>(
  members: readonly Member[],
  index: number,
  typedAmount: string,
  billAmount: number,
) {
  const isUnchanged = toHundredths(typedAmount) === toHundredths(members[index]?.amount ?? 0)
  const edited = setShare(members, index, typedAmount)
  const split = isUnchanged ? edited : splitRemainder(edited, billAmount)
  if (sumShares(split) <= toHundredths(billAmount)) return split
  return split.map((member, position) =>
    position === index ? { ...member, isError: true } : member,
  )
}

/** Returns the translation key of the reason why a split cannot be saved, or undefined if it can. */
export function findSplitError(members: readonly Share[], billAmount: number) {
  if (!members.some((member) => member.isSelected)) return 'transactionCRUD.requireSelectMember'
  if (sumShares(members) !== toHundredths(billAmount)) return 'transactionCRUD.requireTotalAmount'
  return undefined
}
