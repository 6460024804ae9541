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

/**
 * The words that ask for something. They are compared with the text in lower case and without marks, in
 * which every amount stands as "$" and digits.
 */
export interface Rule {
  intent: IntentType
  /** One of these is found. */
  matches?: RegExp[]
  /** This is not. */
  except?: RegExp
  /** The text as written fits this. */
  written?: RegExp
  /** It does not hold this: words that look like the keywords only without their marks. */
  exceptWritten?: RegExp
  /** More than patterns can say, about the text as written but for the amounts. */
  reads?: (text: string) => boolean
  /** What the text may ask for as well, and rather does. */
  unless?: TestName[]
  /** Also found in a text that asks for something. A test that is asked alone leaves this out. */
  needs?: RegExp
}

/** Every test of a language, in the order in which intents are listed: the first is acted on. */
export type Rules = Record<TestName, Rule>
