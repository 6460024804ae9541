import type { IntentType } from './intents'

/** The test of each intent. */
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
  /** What the text may ask for as well, and rather does. */
  unless?: TestName[]
}

/** What each test is for. The languages differ only in their words. */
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
 * The words that ask for something. They are compared with the text in lower case and without marks, in
 * which every amount stands as "$" and digits.
 */
export interface Words {
  /** One of these is found. */
  matches?: RegExp[]
  /** This is not. */
  except?: RegExp
  /** The text as written fits this. */
  written?: RegExp
  /** It does not hold this: words that look like the keywords only without their marks. */
  exceptWritten?: RegExp
  /** More than patterns can say, about the text as written. */
  reads?: (text: string) => boolean
  /** Also found in a text that asks for something. A test that is asked alone leaves this out. */
  needs?: RegExp
}

/** Every test of a language, in the order in which intents are listed: the first is acted on. */
export type Rules = Record<TestName, Words>
