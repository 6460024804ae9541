import { COLORS } from '@/core/constants/colors'
import type { IconName } from '@/core/constants/iconNames'
import type { LabelKey } from '@/core/translation/keys'

/** How the app shows a category. An unknown category has only a name and a colour. */
interface CategoryDisplay {
  /** The translation key of the name, or the code itself if it is unknown. */
  category: string
  color: string
  icon?: IconName
  type?: 'income' | 'expense' | ''
  /** The colour of amounts in this category. */
  typeColor?: string
  /** The sign before amounts in this category. */
  symbol?: '+' | '-' | ''
  /** The explanation that the info button opens. */
  whatIs?: { label: LabelKey; message: LabelKey }
}

const income = { type: 'income', typeColor: COLORS.SUCCESS50, symbol: '+' } as const

const expense = { type: 'expense', typeColor: COLORS.DANGER50, symbol: '-' } as const

/**
 * Creates the icon and colours of a group transaction. The name and sign are empty, because cards of group
 * transactions have their own texts.
 */
const createGroupDisplay = (icon: IconName, color: string): CategoryDisplay => ({
  category: '',
  color,
  icon,
  type: 'expense',
  typeColor: color,
  symbol: '',
  whatIs: { label: 'whatIs.giveLabel', message: 'whatIs.give' },
})

const categories = new Map<string, CategoryDisplay>([
  [
    'active-income',
    {
      ...income,
      category: 'category.activeIncome',
      color: COLORS.INFO50,
      icon: 'financial',
      whatIs: { label: 'whatIs.activeIncomeLabel', message: 'whatIs.activeIncome' },
    },
  ],
  [
    'passive-income',
    {
      ...income,
      category: 'category.passiveIncome',
      color: COLORS.ACCENT1,
      icon: 'passive_income',
      whatIs: { label: 'whatIs.passiveIncomeLabel', message: 'whatIs.passiveIncome' },
    },
  ],
  [
    'necessities',
    {
      ...expense,
      category: 'category.necessities',
      color: COLORS.ACCENT3,
      icon: 'necessities',
      whatIs: { label: 'whatIs.necessitiesLabel', message: 'whatIs.necessities' },
    },
  ],
  [
    'play',
    {
      ...expense,
      category: 'category.play',
      color: COLORS.DANGER50,
      icon: 'play',
      whatIs: { label: 'whatIs.playLabel', message: 'whatIs.play' },
    },
  ],
  [
    'education',
    {
      ...expense,
      category: 'category.education',
      color: COLORS.ACCENT6,
      icon: 'education',
      whatIs: { label: 'whatIs.educationLabel', message: 'whatIs.education' },
    },
  ],
  [
    'financial-freedom',
    {
      ...expense,
      category: 'category.financialFreedom',
      color: COLORS.ACCENT2,
      icon: 'investment',
      whatIs: { label: 'whatIs.financialFreedomLabel', message: 'whatIs.financialFreedom' },
    },
  ],
  [
    'long-term',
    {
      ...expense,
      category: 'category.longTerm',
      color: COLORS.ACCENT5,
      icon: 'longterm',
      whatIs: { label: 'whatIs.longTermLabel', message: 'whatIs.longTerm' },
    },
  ],
  [
    'give',
    {
      ...expense,
      category: 'category.give',
      color: COLORS.ACCENT4,
      icon: 'give',
      whatIs: { label: 'whatIs.giveLabel', message: 'whatIs.give' },
    },
  ],
  ['received-money', createGroupDisplay('receive-from', COLORS.INFO50)],
  ['send-money', createGroupDisplay('exchange-fill', COLORS.WARNING50)],
  ['other-paid', createGroupDisplay('coins-fill', COLORS.INFO50)],
  ['self-paid', createGroupDisplay('expense', COLORS.DANGER50)],
  [
    'uncategorized',
    {
      category: 'category.uncategorized',
      color: COLORS.NEUTRAL10,
      icon: 'give',
      type: '',
      typeColor: COLORS.NEUTRAL30,
      symbol: '-',
      whatIs: { label: '', message: '' },
    },
  ],
])

const compactNames = new Map<string, LabelKey>([
  ['financial-freedom', 'category.finFreeCompact'],
  ['long-term', 'category.longTermCompact'],
])

/** Returns the name, icon and colours of a category. Charts and narrow cells use the compact name. */
export function category(code?: string | null, isCompact = false): CategoryDisplay {
  const name = code ?? ''
  const display = categories.get(name) ?? { category: name, color: COLORS.NEUTRAL10 }
  const compactName = isCompact && compactNames.get(name)
  return compactName ? { ...display, category: compactName } : display
}

const tints = new Map<string | undefined, string>([
  [COLORS.PRIMARY80, COLORS.PRIMARY10],
  [COLORS.INFO50, COLORS.INFO10],
  [COLORS.SUCCESS50, COLORS.SUCCESS10],
  [COLORS.DANGER50, COLORS.DANGER10],
  [COLORS.WARNING50, COLORS.WARNING10],
  [COLORS.ACCENT1, COLORS.ACCENT_BLUE1_10],
  [COLORS.ACCENT6, COLORS.ACCENT_BLUE2_10],
  [COLORS.ACCENT2, COLORS.ACCENT_PURPLE_10],
  [COLORS.ACCENT3, COLORS.ACCENT_YELLOW_10],
  [COLORS.ACCENT4, COLORS.ACCENT_PINK_10],
  [COLORS.ACCENT5, COLORS.ACCENT_BROWN_10],
])

/** Returns the light background colour for an icon of the given colour. */
export const getColorByIcon = (color?: string) => tints.get(color) ?? COLORS.NEUTRAL10

/** The colours of the members in a group chart. A profile has at most ten members. */
export const MAPPED_COLORS: readonly string[] = [
  COLORS.INFO50,
  COLORS.SUCCESS50,
  COLORS.DANGER50,
  COLORS.WARNING50,
  COLORS.ACCENT1,
  COLORS.ACCENT2,
  COLORS.ACCENT3,
  COLORS.ACCENT4,
  COLORS.ACCENT5,
  COLORS.ACCENT6,
]

const amountColors = new Map<string, string>([
  ['INCOME', COLORS.SUCCESS50],
  ['DEBT', COLORS.INFO50],
  ['RECEIVABLE', COLORS.WARNING50],
])

export const getColorByType = (type: string) => amountColors.get(type) ?? COLORS.DANGER50
