import type { IntentType } from './intents'

/** The names of the tests. Each test recognizes one intent. */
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
  /** If one of these tests succeeds, this test fails, because the other intent takes precedence. */
  unless?: TestName[]
}

/** The intent that each test recognizes. The patterns of the tests depend on the language. */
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
 * The patterns for an intent. Unless stated otherwise, they apply to the normalized text. This text is in lower case
 * and without accents, and its amounts are written as "$" and digits.
 */
export interface IntentPatterns {
  /** At least one of these patterns must match. */
  matches?: RegExp[]
  /** Must not match. */
  except?: RegExp
  /** Must match the original text. */
  matchesOriginal?: RegExp
  /** Must not match the original text. This excludes words that look like a keyword only without their accents. */
  exceptOriginal?: RegExp
  /** A condition that cannot be written as a pattern. It receives the original text. */
  condition?: (text: string) => boolean
  /** The intent needs this pattern too. The test can succeed without it. */
  requires?: RegExp
}

/** The patterns of a language. Their order matters, because only the first intent of a text is processed. */
export type LanguageRules = Record<TestName, IntentPatterns>
