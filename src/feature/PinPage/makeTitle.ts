/*
 * Turns the parameters of a pin into one line of text, going from the general to the specific: the
 * screen, its filters, then the transaction or the sort order. `words` is handed through to each
 * helper and carries the translations, the money format and the members. A helper answers with
 * blank text or an empty list when its filter is not in use, and `makeTitle` sorts those out at
 * the end. The result never exceeds `LONGEST_TITLE`.
 */
import { type PeriodKey, TIME_OBJECT } from '@/core/constants'
import { hasTakenPart } from '@/core/constants/memberStates'
import type { PinPageParams } from '@/core/navigation/routeParams'
import type { useTranslate } from '@/core/translation/useTranslate'
import type { SharedMember } from '@/core/types/accountProfile'
import type { Transaction, TransactionFilter } from '@/core/types/transaction'
import type { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { codesOf, entryOf, readSort } from '@/data/transaction/transactionFilter'
import { categoryTexts, sortTexts } from '@/feature/shared/ToolBar/viewTexts'

/** The longest title that the editor's field takes. */
export const LONGEST_TITLE = 200

/** What a title is put together with. */
interface Words extends ReturnType<typeof useTranslate> {
  /**
   * Taken from the return type of the hook, so a change to the formatter's signature shows up here
   * as a type error.
   */
  money: ReturnType<typeof useMoneyFormat>['formatCurrencyIncludeUnitAndSymbol']
  members: readonly SharedMember[]
  /** Of who pins. */
  userId: string
}

/**
 * Gives both dates for a custom period, the translated label for a known key, and '' for anything
 * else, including no period at all.
 */
function periodText(filters: TransactionFilter, { t, dateFormatter }: Words) {
  const { codes = [], from, to } = entryOf(filters, 'date-range') ?? {}
  const key = codes[0] ?? ''
  if (key === 'custom') {
    return `${dateFormatter(from, 'date')} ${t('pinPage.to')} ${dateFormatter(to, 'date')}`
  }
  // `hasOwn` also rejects names that objects inherit, such as 'toString', which a plain lookup
  // would find.
  return Object.hasOwn(TIME_OBJECT, key) ? t(TIME_OBJECT[key as PeriodKey].label) : ''
}

/** Money goes from one member to another: the person's own name cannot be chosen there. */
const MEMBER_PARTS = [
  { type: 'paid-by', label: 'filter.paidBy', hasUser: true },
  { type: 'paid-for', label: 'filter.paidFor', hasUser: true },
  { type: 'sent-to', label: 'filter.sentTo', hasUser: false },
  { type: 'received-from', label: 'filter.receivedFrom', hasUser: false },
] as const

/**
 * Writes one text for each member filter in use, such as "Paid by: A, B", in the order of
 * `MEMBER_PARTS`.
 */
function memberTexts(filters: TransactionFilter, { t, members, userId }: Words) {
  return MEMBER_PARTS.flatMap(({ type, label, hasUser }) => {
    const codes = codesOf(filters, type)
    if (codes.length === 0) return []
    // Has to match what the person could choose, because its length decides below whether everyone
    // is selected.
    const choice = members.filter(
      (member) => hasTakenPart(member.state) && (hasUser || member.userId !== userId),
    )
    const nameOf = (code: string) =>
      members.find((member) => member.userId === code)?.userProfileName ?? ''
    // If four people can be chosen, four codes become "All" and three are listed by name. This
    // relies on each code occurring once.
    const names = codes.length === choice.length ? t('filter.all') : codes.map(nameOf).join(', ')
    return [`${t(label)}: ${names}`]
  })
}

/**
 * A missing date or an amount of 0 becomes '' and disappears from the title.
 */
function transactionTexts(transaction: Transaction, { dateFormatter, money }: Words) {
  const { date, amount, currency, description } = transaction
  return [
    date ? dateFormatter(date, 'date') : '',
    amount ? money({ value: amount, currencyCode: currency, formatQuery: '0,0[.]00' }) : '',
    description,
  ]
}

/**
 * With 250 characters, the first 199 are kept, spaces at the cut are removed and "…" is added,
 * which gives 200 at most.
 */
const shorten = (title: string) =>
  title.length > LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE - 1).trimEnd()}…` : title

/** The title that is proposed for a new pin: its screen and all that the screen is narrowed down to. */
export function makeTitle(
  { screen, filters, sort, transactionDetail }: PinPageParams,
  words: Words,
) {
  const { t, tText } = words
  const name = screen?.name ?? ''
  // Returns early, so filters, sort order and transaction have no influence on the title of a
  // tutorial.
  if (name === 'TUTORIAL_DETAIL') {
    const feature = String(screen?.params?.featureName ?? '').toLowerCase()
    return shorten(`${t('tutorial.tutorial')} ${feature}`)
  }

  // Lets the lookups below run on an empty list when the pin has no filters.
  const given = filters ?? []
  const isUninvolved = codesOf(given, 'show-no-longer-involved')[0] === 'true'
  const parts = [
    // A tablet shows it on the screen of the list.
    transactionDetail ? t('TRANSACTION_DETAIL') : tText(name),
    codesOf(given, 'search-query')[0] ?? '',
    periodText(given, words),
    ...categoryTexts('income', codesOf(given, 'income'), words),
    ...categoryTexts('expense', codesOf(given, 'expense'), words),
    ...codesOf(given, 'tags'),
    isUninvolved ? t('filter.showNoLongerInvolved') : '',
    ...memberTexts(given, words),
    ...(transactionDetail ? transactionTexts(transactionDetail, words) : []),
    ...(sort && name === 'TRANSACTION_HISTORY' ? sortTexts(readSort(sort), words) : []),
  ]
  // Removing blank parts before the join prevents doubled or trailing separators: "Report", "" and
  // "food" become "Report - food".
  return shorten(parts.filter((part) => part.trim()).join(' - '))
}
