import {
  isAccountLinking,
  isAddExpense,
  isAddIncome,
  isExpenseLimitSet,
  SENDS_AMOUNT,
} from './addingRules'
import { createParser } from './createParser'

const FAULT_OR_REST = /bug|issue|error|left/

/** The rules for English. */
export const EnglishParser = createParser('en', {
  isExpenseLimitSet,
  isUpdateIncome: {
    intent: 'UPDATE_INCOME',
    matches: [/^\D*(update|edit|change)\s*income\D*$/],
    unless: [
      'isChangeLanguage',
      'isSetSubscription',
      'isAddTag',
      'isChangeCategory',
      'isChangeJar',
    ],
  },
  isUpdateExpense: {
    intent: 'UPDATE_EXPENSE',
    matches: [/^\D*(update|edit|change)\s*expense\D*$/],
    unless: [
      'isChangeLanguage',
      'isSetSubscription',
      'isAddTag',
      'isChangeCategory',
      'isChangeJar',
    ],
  },
  isUpdate: {
    intent: 'UPDATE',
    matches: [
      /^\D*(update|edit|change)\D*$/,
      // "Change lunch to 15", but new oil or tyres cost something.
      /^(update|edit|correct)\b/,
      /^change (?!\$|(the |my )?(oil|tires?|tyres?|battery|brakes?|filters?|locks?|screen|strings)\b)/,
    ],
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
  isDelete: {
    intent: 'DELETE',
    // "Delete coffee 30k" as well
    matches: [/^\D*(delete|remove|erase)\D*$/, /^(delete|remove|erase)\b/],
    except: /limit/,
  },
  isListTransactions: {
    intent: 'LIST',
    matches: [
      /^\D*(history|list)\D*$/,
      /^\s*((show|view|look)(s)?)\s*(my|our)?\s*(transaction(s)?)\s*$/,
    ],
    except: /limit|delete|remove|change|edit|update/,
    unless: ['isListIncome', 'isListExpense', 'isListSendMoney'],
  },
  isListExpense: {
    intent: 'LIST_EXPENSE',
    matches: [/^\D*(history|list|look)\D*(expense)\D*$/, /^\D*(expense)\D*(history)\D*$/],
    except: /limit/,
    unless: ['isListIncome', 'isShowExpenseLimit', 'isListSendMoney'],
  },
  isListIncome: {
    intent: 'LIST_INCOME',
    matches: [
      /^\D*(history|list|look)\D*(income|salary)\D*$/,
      /^\D*(income|salary)\D*(history|list)\D*$/,
    ],
    except: /limit/,
    unless: ['isListSendMoney'],
  },
  isReportTransactions: {
    intent: 'REPORT_TRANSACTIONS',
    matches: [/^\D*(report|statistics|total|summary|balance)\D*$/],
    except: FAULT_OR_REST,
    unless: ['isReportIncome', 'isReportExpense'],
  },
  isListSendMoney: {
    intent: 'LIST_SEND_MONEY',
    matches: [
      /^\D*(history|list)\D*(sent\s*money|send\s*money)\D*$/,
      /^\D*(sent\s*money|send\s*money)\D*(history|list)\D*$/,
    ],
    except: /limit/,
  },
  isReportExpense: {
    intent: 'REPORT_EXPENSE',
    matches: [
      /^\D*\b(how\s*much|report|statistics|total|summary|show)\D*(expense|spend|spent)\D*$/,
      /^\D*\b(expense|spend|spent)\D*(report|statistics|total|summary)\D*$/,
      /^\D*\bexpense\D*$/,
    ],
    except: /bug|issue|error|left|\blimit\b|^\D*\bis\s+expense\b/,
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
    matches: [
      /^\D*(report|statistics|total|summary|show)\D*(income)\D*$/,
      /^\D*\bincome\D*(report|statistics|total|summary)\D*$/,
      /^\D*\bincome\D*$/,
    ],
    except: /bug|issue|error|left|^\D*\bis\s+income\b/,
    unless: [
      'isAddIncome',
      'isListIncome',
      'isTutorialAddIncomeTransaction',
      'isUpdate',
      'isUpdateIncome',
      'isIncome',
    ],
  },
  isReportBug: {
    intent: 'REPORT_BUG',
    matches: [/^\D*((has|report|there).*bug|bug|issue|error)\D*$/],
  },
  isShowExpenseLimit: {
    intent: 'SHOW_LIMIT',
    matches: [/^\D*((show|give|what|check|view).*limit)\D*$/],
  },
  isRemoveExpenseLimit: {
    intent: 'REMOVE_LIMIT',
    matches: [/^\D*((remove|erase|delete).*limit)\D*$/],
  },
  isTutorialLimit: {
    intent: 'TUTORIAL_LIMIT',
    matches: [/^\D*(\blimit\b)\D*$/],
    unless: ['isExpenseLimitSet', 'isShowExpenseLimit', 'isRemoveExpenseLimit'],
  },
  isHelp: {
    intent: 'HELP',
    matches: [/^\D*(help|how to|(how|what)\D*can|menu)\D*$/],
  },
  isTutorialAddExpenseTransaction: {
    intent: 'TUTORIAL_ADD_EXPENSE',
    matches: [/^\D*add\D*(expense|transaction)\D*$/],
  },
  isTutorialAddIncomeTransaction: {
    intent: 'TUTORIAL_ADD_INCOME',
    matches: [/^\D*add\D*(income|transaction)\D*$/],
  },
  isAddIncome,
  isAddExpense,
  isChangeLanguage: {
    intent: 'POSTBACK_SET_LANGUAGE',
    matches: [
      /^(language|tieng viet|vietnamese|tieng anh|english)/,
      /(change|switch|speak).*(language|tieng viet|vietnamese|tieng anh|english)/,
    ],
    except: /\d/,
  },
  isAccountLinking,
  isSetSubscription: {
    intent: 'SET_SUBSCRIPTION',
    matches: [
      /^\D*\b(subscribe|notification|remind|reminder|reminding|notify|alarm|subscription|opt in)\b\D*$/,
      /^\D*opt\D*in\D*$/,
    ],
    unless: ['isUnsubscribe'],
  },
  isUnsubscribe: {
    intent: 'UNSUBSCRIBE',
    matches: [
      /^\D*\b(unsubscribe|discontinue|turn\s*off|opt\D*out)\D*$/,
      /^\bstop\s*(subscription|subscribe|subscribing)\D*$/,
    ],
  },
  isExpense: {
    intent: 'IS_EXPENSE',
    matches: [/^\D*\bis\s+\D*expense\b\D*$/, /^\s*this\s+expense\b\D*$/],
    except: /^\D*\bis\s+\D*income\b\D*$/,
    unless: [
      'isAddExpense',
      'isListExpense',
      'isShowExpenseLimit',
      'isTutorialAddExpenseTransaction',
    ],
  },
  isIncome: {
    intent: 'IS_INCOME',
    matches: [/^\D*\bis\s+\D*income\b\D*$/, /^\s*this\s+income\b\D*$/],
    except: /^\D*\bis\s+\D*expense\b\D*$/,
    unless: ['isAddIncome', 'isListIncome', 'isShowExpenseLimit', 'isTutorialAddIncomeTransaction'],
  },
  isChangeCategory: {
    intent: 'CHANGE_CATEGORY',
    matches: [/^\D*(category|categories)\D*$/],
  },
  isAddTag: {
    intent: 'ADD_TAGS',
    matches: [/^\D*tag\D*$/],
  },
  isChangeJar: {
    intent: 'CHANGE_JAR',
    matches: [/^\D*(change jar|change budgeting)\D*$/],
  },
  isSendMoney: {
    intent: 'SEND_MONEY',
    matches: [/^\D*send\s*money\D*$/, SENDS_AMOUNT],
    except: /cancel|stop/,
    unless: ['isListSendMoney'],
  },
  isCancel: {
    intent: 'CANCEL',
    matches: [/^\D*\b(cancel|stop|quit)\D*$/],
    except: /subscription|subscribe|subscribing/,
  },
  isEditNote: {
    intent: 'EDIT_NOTE',
    matches: [/^\D*\b(add|change|edit|update)\D*note\D*$/],
  },
  isAccept: {
    intent: 'ACCEPT',
    matches: [/^\s*i?\s*accept\s*$/],
  },
  isDecline: {
    intent: 'DECLINE',
    matches: [/^\s*i?\s*decline\s*$/],
  },
})
