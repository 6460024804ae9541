import type { IntentType } from './intents'

/** The names of the tests, one for each intent. */
export type TestName =
  | 'isExpenseLimitSet'
  | 'isUpdate'
  | 'isUpdateExpense'
  | 'isUpdateIncome'
  | 'isDelete'
  | 'isListTransactions'
  | 'isListExpense'
  | 'isListIncome'
  | 'isReportTransactions'
  | 'isListSendMoney'
  | 'isReportExpense'
  | 'isReportIncome'
  | 'isReportBug'
  | 'isShowExpenseLimit'
  | 'isRemoveExpenseLimit'
  | 'isTutorialLimit'
  | 'isHelp'
  | 'isTutorialAddExpenseTransaction'
  | 'isTutorialAddIncomeTransaction'
  | 'isAddIncome'
  | 'isAddExpense'
  | 'isChangeLanguage'
  | 'isAccountLinking'
  | 'isSetSubscription'
  | 'isUnsubscribe'
  | 'isExpense'
  | 'isIncome'
  | 'isChangeCategory'
  | 'isAddTag'
  | 'isChangeJar'
  | 'isSendMoney'
  | 'isCancel'
  | 'isEditNote'
  | 'isAccept'
  | 'isDecline'

interface Test {
  intent: IntentType
  /** The test fails if one of these succeeds, because its intent takes precedence. */
  unless?: TestName[]
}

/** The intent of each test. Each language has its own patterns. */
export const TESTS: Record<TestName, Test> = {
  isExpenseLimitSet: { intent: 'SET_LIMIT' },
  isUpdate: {
    intent: 'UPDATE',
    unless: [
      'isChangeLanguage',
      'isSetSubscription',
      'isAddTag',
      'isChangeCategory',
      'isChangeJar',
      'isUpdateIncome',
      'isUpdateExpense',
      'isEditNote',
    ],
  },
  isUpdateExpense: {
    intent: 'UPDATE_EXPENSE',
    unless: [
      'isChangeLanguage',
      'isSetSubscription',
      'isAddTag',
      'isChangeCategory',
      'isChangeJar',
    ],
  },
  isUpdateIncome: {
    intent: 'UPDATE_INCOME',
    unless: [
      'isChangeLanguage',
      'isSetSubscription',
      'isAddTag',
      'isChangeCategory',
      'isChangeJar',
    ],
  },
  isDelete: { intent: 'DELETE' },
  isListTransactions: {
    intent: 'LIST',
    unless: ['isListIncome', 'isListExpense', 'isListSendMoney'],
  },
  isListExpense: {
    intent: 'LIST_EXPENSE',
    unless: ['isListIncome', 'isShowExpenseLimit', 'isListSendMoney'],
  },
  isListIncome: { intent: 'LIST_INCOME', unless: ['isListSendMoney'] },
  isReportTransactions: {
    intent: 'REPORT_TRANSACTIONS',
    unless: ['isReportIncome', 'isReportExpense'],
  },
  isListSendMoney: { intent: 'LIST_SEND_MONEY' },
  isReportExpense: {
    intent: 'REPORT_EXPENSE',
    unless: [
      'isReportIncome',
      'isAddExpense',
      'isListExpense',
      'isExpenseLimitSet',
      'isShowExpenseLimit',
      'isTutorialAddExpenseTransaction',
      'isListSendMoney',
      'isUpdate',
      'isUpdateExpense',
      'isExpense',
    ],
  },
  isReportIncome: {
    intent: 'REPORT_INCOME',
    unless: [
      'isAddIncome',
      'isListIncome',
      'isTutorialAddIncomeTransaction',
      'isUpdate',
      'isUpdateIncome',
      'isIncome',
    ],
  },
  isReportBug: { intent: 'REPORT_BUG' },
  isShowExpenseLimit: { intent: 'SHOW_LIMIT' },
  isRemoveExpenseLimit: { intent: 'REMOVE_LIMIT' },
  isTutorialLimit: {
    intent: 'TUTORIAL_LIMIT',
    unless: ['isExpenseLimitSet', 'isShowExpenseLimit', 'isRemoveExpenseLimit'],
  },
  isHelp: { intent: 'HELP' },
  isTutorialAddExpenseTransaction: { intent: 'TUTORIAL_ADD_EXPENSE' },
  isTutorialAddIncomeTransaction: { intent: 'TUTORIAL_ADD_INCOME' },
  isAddIncome: {
    intent: 'ADD_INCOME',
    unless: ['isAccountLinking', 'isExpenseLimitSet'],
  },
  isAddExpense: {
    intent: 'ADD_EXPENSE',
    unless: [
      'isAccountLinking',
      'isExpenseLimitSet',
      'isAddIncome',
      'isTutorialAddExpenseTransaction',
    ],
  },
  isChangeLanguage: { intent: 'POSTBACK_SET_LANGUAGE' },
  isAccountLinking: { intent: 'LINK_ACCOUNT' },
  isSetSubscription: { intent: 'SET_SUBSCRIPTION', unless: ['isUnsubscribe'] },
  isUnsubscribe: { intent: 'UNSUBSCRIBE' },
  isExpense: {
    intent: 'IS_EXPENSE',
    unless: [
      'isAddExpense',
      'isListExpense',
      'isShowExpenseLimit',
      'isTutorialAddExpenseTransaction',
    ],
  },
  isIncome: {
    intent: 'IS_INCOME',
    unless: ['isAddIncome', 'isListIncome', 'isShowExpenseLimit', 'isTutorialAddIncomeTransaction'],
  },
  isChangeCategory: { intent: 'CHANGE_CATEGORY' },
  isAddTag: { intent: 'ADD_TAGS' },
  isChangeJar: { intent: 'CHANGE_JAR' },
  isSendMoney: { intent: 'SEND_MONEY' },
  isCancel: { intent: 'CANCEL' },
  isEditNote: { intent: 'EDIT_NOTE' },
  isAccept: { intent: 'ACCEPT' },
  isDecline: { intent: 'DECLINE' },
}

/**
 * The patterns for an intent. Unless stated otherwise, they apply to the normalized text: lower case, without
 * accents, and with amounts as "$" and digits.
 */
export interface IntentPatterns {
  /** At least one of these patterns must match. */
  matches?: RegExp[]
  /** Must not match. */
  except?: RegExp
  /** Must match the original text. */
  matchesOriginal?: RegExp
  /** Must not match the original text. Excludes words that equal a keyword only without their accents. */
  exceptOriginal?: RegExp
  /** A condition that a pattern cannot express. Receives the original text. */
  condition?: (text: string) => boolean
  /** Must also match for the intent, but not for the test alone. */
  requires?: RegExp
}

/** The patterns of a language. Their order is that of the intents, of which only the first is processed. */
export type LanguageRules = Record<TestName, IntentPatterns>
