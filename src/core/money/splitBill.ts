import { type Hundredths, sum, toAmount, toHundredths } from './hundredths.ts'

/** What one member has to pay of a bill. */
export interface Share {
  isSelected: boolean
  /** Typed by somebody: it stays when the rest is divided anew. */
  isEdit: boolean
  /** The share that made the whole exceed the bill. */
  isError?: boolean
  /** With "." before at most two decimals. */
  amount: string
}

/** Equal parts; the last one takes what rounding leaves, and is never less than nothing. */
function divide(total: Hundredths, count: number): Hundredths[] {
  const nearest = Math.round(total / count)
  const part = nearest * (count - 1) > total ? Math.floor(total / count) : nearest
  return Array.from({ length: count }, (_, index) =>
    index === count - 1 ? total - part * (count - 1) : part,
  )
}

const write = (part: Hundredths) => toAmount(part).toFixed(2)

/** 10 over three members: "3.33", "3.33" and "3.34". */
export const splitEvenly = (amount: number, count: number): string[] =>
  divide(toHundredths(amount), count).map((part, index) =>
    index === count - 1 ? write(part) : String(toAmount(part)),
  )

/** Divides a bill anew between those who take part in it, whatever was typed for them. */
export function splitAgain<Member extends Share>(members: readonly Member[], amount: number) {
  const parts = splitEvenly(amount, members.filter((member) => member.isSelected).length)
  return members.map((member) => ({
    ...member,
    isEdit: false,
    isError: false,
    amount: (member.isSelected && parts.shift()) || '0',
  }))
}

export const selectAll = <Member extends Share>(members: readonly Member[], amount: number) =>
  splitAgain(
    members.map((member) => ({ ...member, isSelected: true })),
    amount,
  )

export const deselectAll = <Member extends Share>(members: readonly Member[]) =>
  members.map((member) => ({
    ...member,
    isSelected: false,
    isEdit: false,
    isError: false,
    amount: '0',
  }))

const totalOf = (members: readonly Share[]) =>
  sum(members.filter((member) => member.isSelected).map((member) => toHundredths(member.amount)))

/** Divides what the typed shares leave of the bill between the other selected members. */
export function splitRest<Member extends Share>(members: readonly Member[], amount: number) {
  const isOpen = (member: Share) => member.isSelected && !member.isEdit
  const rest = toHundredths(amount) - totalOf(members.filter((member) => member.isEdit))
  const parts = divide(Math.max(rest, 0), members.filter(isOpen).length)
  return members.map((member) => ({
    ...member,
    isError: false,
    amount: isOpen(member)
      ? rest > 0
        ? write(parts.shift() ?? 0)
        : '0'
      : member.isSelected
        ? member.amount
        : '0',
  }))
}

/** Takes a member in or out. A share that was typed before counts no more: it would come back as "0". */
export const toggleMember = <Member extends Share>(
  members: readonly Member[],
  index: number,
  amount: number,
) =>
  splitRest(
    members.map((member, place) =>
      place === index ? { ...member, isSelected: !member.isSelected, isEdit: false } : member,
    ),
    amount,
  )

/** Takes over what was typed for a member, and leaves all others as they are. */
export const setShare = <Member extends Share>(
  members: readonly Member[],
  index: number,
  typed: string,
) =>
  members.map((member, place) =>
    place === index ? { ...member, amount: typed.replace(/\.$/, ''), isEdit: true } : member,
  )

/**
 * Takes over what was typed for a member, and marks it when it makes the whole exceed the bill. Who only
 * confirms a share changes nobody else's: those of a recorded bill are not even.
 */
export function typeShare<Member extends Share>(
  members: readonly Member[],
  index: number,
  typed: string,
  amount: number,
) {
  const isConfirmed = toHundredths(typed) === toHundredths(members[index]?.amount ?? 0)
  const edited = setShare(members, index, typed)
  const split = isConfirmed ? edited : splitRest(edited, amount)
  if (totalOf(split) <= toHundredths(amount)) return split
  return split.map((member, place) => (place === index ? { ...member, isError: true } : member))
}

/** Why a split cannot be saved; nothing when it can. */
export function findSplitError(members: readonly Share[], amount: number) {
  if (!members.some((member) => member.isSelected)) return 'transactionCRUD.requireSelectMember'
  if (totalOf(members) !== toHundredths(amount)) return 'transactionCRUD.requireTotalAmount'
  return undefined
}
