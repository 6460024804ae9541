/*
 * Defines how pins are stored and which ones a member starts with. The constants describe only the
 * look and target of each default pin. createDefaultPins picks a list by the kind of profile and
 * turns its entries into full records, with the first few marked as quick pins. Custom pins go
 * into the same collection and differ by their type.
 */
import type { Language } from '../../src/core/constants/languages.ts'
import { defineCollection } from '../base/collection.ts'
import { createId } from '../base/secrets.ts'
import { now } from '../base/time.ts'
import { isGroupProfile, type Profile } from '../profiles/profile.ts'

/** A user's shortcut to a screen of the app. Each profile has its own pins. */
export interface Pin {
  _id: string
  accountProfileId: string
  userId: string
  type: 'DEFAULT' | 'CUSTOM'
  /** Default pins have a title in each language. */
  title: string | Record<Language, string>
  iconName: string
  color: string
  /**
   * params is JSON text, with "{}" when there are no parameters.
   */
  screen: { name: string; path: string; params: string }
  filters: unknown[]
  sort: unknown
  isNew: boolean
  /**
   * The time at which the pin became a quick pin, or null for other pins. Quick pins are sorted by this time.
   */
  quickSince: number | null
  createdAt: number
  modifiedAt: number
}

/**
 * The index covers the pair of fields that both lookups of pins search by.
 */
export const pins = defineCollection<Pin, 'accountProfileId' | 'userId'>({
  name: 'pins',
  indexes: [['userId', 'accountProfileId']],
  audience: () => [],
})

/**
 * The look goes into the pin unchanged, while name and path move into its screen.
 */
type DefaultPin = Pick<Pin, 'title' | 'iconName' | 'color'> & { name: string; path: string }

/**
 * Several default pins open the same screen name, so the path is what tells them apart.
 */
const ADD_EXPENSE: DefaultPin = {
  name: 'TRANSACTION_CRUD',
  path: '/add-expense',
  title: { en: 'Add Expense', vi: 'Thêm chi tiêu' },
  iconName: 'expense',
  color: 'WARNING50',
}
const ADD_INCOME: DefaultPin = {
  name: 'TRANSACTION_CRUD',
  path: '/add-income',
  title: { en: 'Add Income', vi: 'Thêm thu nhập' },
  iconName: 'financial',
  color: 'SUCCESS50',
}
const SEND_MONEY: DefaultPin = {
  name: 'TRANSACTION_CRUD',
  path: '/add-send-money',
  title: { en: 'Send Money', vi: 'Chuyển tiền' },
  iconName: 'exchange-fill',
  color: 'INFO50',
}
const EXCHANGE_RATE: DefaultPin = {
  name: 'EXCHANGE_RATE',
  path: '/exchange-rate',
  title: { en: 'Exchange Rate', vi: 'Tỷ giá hối đoái' },
  iconName: 'money',
  color: 'ACCENT4',
}
/**
 * Left out of group profiles.
 */
const JARS: readonly DefaultPin[] = [
  {
    name: 'JARS_BUDGETING_MANAGEMENT',
    path: '/jars-budget-management',
    title: { en: 'Jars Budget', vi: 'Ngân sách các hũ' },
    iconName: 'spendManagement',
    color: 'PRIMARY80',
  },
  {
    name: 'INCOME_AUTO_SPLIT',
    path: '/income-auto-split-pin',
    title: { en: 'Income Auto Split', vi: 'Phân bổ thu nhập' },
    iconName: 'pie',
    color: 'INFO50',
  },
  {
    name: 'LOW_BUDGET_WARNING',
    path: '/low-budget-warning-pin',
    title: { en: 'Low Budget Warning', vi: 'Cảnh báo ngân sách' },
    iconName: 'low-budget',
    color: 'DANGER50',
  },
]
const TUTORIALS: DefaultPin = {
  name: 'TUTORIAL',
  path: '/tutorial',
  title: { en: 'Tutorials', vi: 'Hướng dẫn' },
  iconName: 'star',
  color: 'ACCENT2',
}

/**
 * Counts from the start of the lists in createDefaultPins, so reordering those lists changes which
 * pins are quick.
 */
const DEFAULT_QUICK_PIN_COUNT = 3

/** Creates the default pins of a member, unless the member already has pins in this profile. */
export function createDefaultPins(userId: string, profile: Profile): void {
  // A single existing pin is enough to stop here, so a repeated call adds no duplicates. It does
  // not fill in missing defaults either.
  if (pins.find({ userId, accountProfileId: profile._id }).length > 0) return
  const createdAt = now()
  // Groups get four pins and other profiles seven. The quick ones are the first three: expense,
  // send money and exchange rate for groups, or expense, income and exchange rate for others.
  const defaultPins = isGroupProfile(profile)
    ? [ADD_EXPENSE, SEND_MONEY, EXCHANGE_RATE, TUTORIALS]
    : [ADD_EXPENSE, ADD_INCOME, EXCHANGE_RATE, ...JARS, TUTORIALS]
  // Adding the index gives each quick pin its own time. If createdAt is 1000, they get 1000, 1001
  // and 1002, and sorting by time keeps the order of the list.
  defaultPins.forEach(({ name, path, ...look }, index) => {
    pins.put({
      _id: createId(),
      accountProfileId: profile._id,
      userId,
      type: 'DEFAULT',
      ...look,
      screen: { name, path, params: '{}' },
      filters: [],
      sort: null,
      isNew: true,
      quickSince: index < DEFAULT_QUICK_PIN_COUNT ? createdAt + index : null,
      createdAt,
      modifiedAt: createdAt,
    })
  })
}
