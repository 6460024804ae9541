/*
 * Builds the suggested title by collecting text parts in a fixed order, dropping the blank ones
 * and joining the rest with " - ". Helpers translate the period, the members and the transaction,
 * and return empty text or an empty list for what isn't set, so the caller needs no checks of its
 * own. Tutorials take a shorter path that uses only the feature's name. Both paths end in
 * `shorten`, which keeps the result within the input's limit.
 */
import { type PeriodKey, TIME_OBJECT } from '@/core/constants'
import { hasEverJoined } from '@/core/constants/memberStates'
import type { PinPageParams } from '@/core/navigation/routeParams'
import type { useTranslate } from '@/core/translation/useTranslate'
import type { SharedMember } from '@/core/types/accountProfile'
import type { Transaction, TransactionFilter } from '@/core/types/transaction'
import type { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import {
  findFilterEntry,
  getFilterCodes,
  toTransactionSort,
} from '@/data/transaction/transactionFilter'
import { getSelectedCategoryNames, getSortAndGroupNames } from '@/feature/shared/ToolBar/viewTexts'

/** The maximum length of the title's input. */
export const MAX_TITLE_LENGTH = 200

interface TitleContext extends ReturnType<typeof useTranslate> {
  money: ReturnType<typeof useMoneyFormat>['formatCurrencyIncludeUnitAndSymbol']
  members: readonly SharedMember[]
  /** The user who creates the pin. */
  userId: string
}

function formatPeriod(filters: TransactionFilter, { t, dateFormatter }: TitleContext) {
  // A missing entry and an entry without codes both lead to the key '' and, further down, to an
  // empty text.
  const { codes = [], from, to } = findFilterEntry(filters, 'date-range') ?? {}
  const key = codes[0] ?? ''
  if (key === 'custom') {
    return `${dateFormatter(from, 'date')} ${t('pinPage.to')} ${dateFormatter(to, 'date')}`
  }
  // Checks for an own key first, because reading `.label` of an unknown period would throw.
  return Object.hasOwn(TIME_OBJECT, key) ? t(TIME_OBJECT[key as PeriodKey].label) : ''
}

/** `hasUser` is false for transfers, because users cannot send money to themselves. */
const MEMBER_FILTERS = [
  { type: 'paid-by', label: 'filter.paidBy', hasUser: true },
  { type: 'paid-for', label: 'filter.paidFor', hasUser: true },
  { type: 'sent-to', label: 'filter.sentTo', hasUser: false },
  { type: 'received-from', label: 'filter.receivedFrom', hasUser: false },
] as const

function formatMembers(filters: TransactionFilter, { t, members, userId }: TitleContext) {
  return MEMBER_FILTERS.flatMap(({ type, label, hasUser }) => {
    // Each filter type gives one part or none, and `flatMap` removes the empty lists.
    const codes = getFilterCodes(filters, type)
    if (codes.length === 0) return []
    // The people whom this filter can offer. Someone who never joined is left out, and so is the
    // user for transfers.
    const selectable = members.filter(
      (member) => hasEverJoined(member.state) && (hasUser || member.userId !== userId),
    )
    // Searches all members, not only the selectable ones, so a name is still found for a code
    // outside the current choice.
    const getName = (code: string) =>
      members.find((member) => member.userId === code)?.userProfileName ?? ''
    // Compares counts instead of ids, which presumes distinct codes of selectable members. With
    // three members including the user, three codes mean "All" for `paid-by`, but two are enough
    // for `sent-to`.
    const names =
      codes.length === selectable.length ? t('filter.all') : codes.map(getName).join(', ')
    return [`${t(label)}: ${names}`]
  })
}

function formatTransaction(transaction: Transaction, { dateFormatter, money }: TitleContext) {
  const { date, amount, currency, description } = transaction
  return [
    date ? dateFormatter(date, 'date') : '',
    amount ? money({ value: amount, currencyCode: currency, formatQuery: '0,0[.]00' }) : '',
    description,
  ]
}

/**
 * Cuts to 199 characters to leave room for the ellipsis. A title of exactly 200 stays whole, and
 * trimming a space at the cut can make the result shorter than 200.
 */
const shorten = (title: string) =>
  title.length > MAX_TITLE_LENGTH ? `${title.slice(0, MAX_TITLE_LENGTH - 1).trimEnd()}…` : title

/** Suggests a title for a new pin from its screen and filters, such as "Report - This month". */
export function createPinTitle(
  { screen, filters, sort, transactionDetail }: PinPageParams,
  context: TitleContext,
) {
  const { t, tText } = context
  const name = screen?.name ?? ''
  if (name === 'TUTORIAL_DETAIL') {
    const feature = String(screen?.params?.featureName ?? '').toLowerCase()
    return shorten(`${t('tutorial.tutorial')} ${feature}`)
  }

  const activeFilters = filters ?? []
  // Codes are strings, so the flag is compared with the text 'true'.
  const showsUninvolved = getFilterCodes(activeFilters, 'show-no-longer-involved')[0] === 'true'
  // The order of this list is the order in the title. Blank entries are fine here because they are
  // removed before joining.
  const parts = [
    // On a tablet, the transaction is part of the history screen, whose name would be misleading.
    transactionDetail ? t('TRANSACTION_DETAIL') : tText(name),
    getFilterCodes(activeFilters, 'search-query')[0] ?? '',
    formatPeriod(activeFilters, context),
    ...getSelectedCategoryNames('income', getFilterCodes(activeFilters, 'income'), context),
    ...getSelectedCategoryNames('expense', getFilterCodes(activeFilters, 'expense'), context),
    ...getFilterCodes(activeFilters, 'tags'),
    showsUninvolved ? t('filter.showNoLongerInvolved') : '',
    ...formatMembers(activeFilters, context),
    ...(transactionDetail ? formatTransaction(transactionDetail, context) : []),
    ...(sort && name === 'TRANSACTION_HISTORY'
      ? getSortAndGroupNames(toTransactionSort(sort), context)
      : []),
  ]
  // Tests the trimmed text, so a search for a single space adds no part, but joins the parts as
  // they are.
  return shorten(parts.filter((part) => part.trim()).join(' - '))
}
