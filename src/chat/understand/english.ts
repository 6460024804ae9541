import { createIntentParser } from './createIntentParser'
import {
  isAccountLinking,
  isAddExpense,
  isAddIncome,
  isExpenseLimitSet,
  TRANSFER_WITH_AMOUNT,
} from './sharedRules'

const FAULT_OR_REST = /bug|issue|error|left/

/** Matches questions. "What is my income?" asks for a report. It does not mean that a recorded payment is income. */
const QUESTION = /^\s*((what|which|who|where|when|why|how)\b|is (it|this|that|my)\b)|\?\s*$/i

/** Requests for a list use the plural. "Show my incomes" asks for a list, but "show my income" asks for the total. */
const SHOWS_LIST = {
  EXPENSES: /^\D*\b(show|see|view)\b\D*\bexpenses\b\D*$/,
  INCOMES: /^\D*\b(show|see|view)\b\D*\bincomes\b\D*$/,
}

/** The rules for English. */
export const EnglishParser = createIntentParser('en', {
  isExpenseLimitSet,
  isUpdateIncome: {
    matches: [/^\D*(update|edit|change)\s*income\D*$/],
  },
  isUpdateExpense: {
    matches: [/^\D*(update|edit|change)\s*expense\D*$/],
  },
  isUpdate: {
    matches: [/^\D*(update|edit|change)\D*$/],
  },
  isDelete: {
    // Excludes texts with numbers. The model recognizes those, such as "delete coffee 30k".
    matches: [/^\D*(delete|remove|erase)\D*$/],
    except: /limit/,
  },
  isListTransactions: {
    matches: [
      /^\D*(history|list)\D*$/,
      /^\s*((show|view|look)(s)?)\s*(my|our)?\s*(transaction(s)?)\s*$/,
    ],
    except: /limit|delete|remove|change|edit|update/,
  },
  isListExpense: {
    matches: [
      /^\D*(history|list|look)\D*(expense)\D*$/,
      /^\D*(expense)\D*(history)\D*$/,
      SHOWS_LIST.EXPENSES,
    ],
    except: /limit/,
  },
  isListIncome: {
    matches: [
      /^\D*(history|list|look)\D*(income|salary)\D*$/,
      /^\D*(income|salary)\D*(history|list)\D*$/,
      SHOWS_LIST.INCOMES,
    ],
    except: /limit/,
  },
  isReportTransactions: {
    matches: [/^\D*(report|statistics|total|summary|balance)\D*$/],
    except: FAULT_OR_REST,
  },
  isListSendMoney: {
    matches: [
      /^\D*(history|list)\D*(sent\s*money|send\s*money)\D*$/,
      /^\D*(sent\s*money|send\s*money)\D*(history|list)\D*$/,
    ],
    except: /limit/,
  },
  isReportExpense: {
    matches: [
      /^\D*\b(how\s*much|report|statistics|total|summary|show)\D*(expense|spend|spent)\D*$/,
      /^\D*\b(expense|spend|spent)\D*(report|statistics|total|summary)\D*$/,
      /^\D*\bexpense\D*$/,
    ],
    except: /bug|issue|error|left|\blimit\b|^\D*\bis\s+expense\b/,
  },
  isReportIncome: {
    matches: [
      /^\D*(report|statistics|total|summary|show)\D*(income)\D*$/,
      /^\D*\bincome\D*(report|statistics|total|summary)\D*$/,
      /^\D*\bincome\D*$/,
    ],
    except: /bug|issue|error|left|^\D*\bis\s+income\b/,
  },
  isReportBug: {
    matches: [/^\D*((has|report|there).*bug|bug|issue|error)\D*$/],
  },
  isShowExpenseLimit: {
    matches: [/^\D*((show|give|what|check|view).*limit)\D*$/],
  },
  isRemoveExpenseLimit: {
    matches: [/^\D*((remove|erase|delete).*limit)\D*$/],
  },
  isTutorialLimit: {
    matches: [/^\D*(\blimit\b)\D*$/],
  },
  isHelp: {
    matches: [/^\D*(help|how to|(how|what)\D*can|menu)\D*$/],
  },
  isTutorialAddExpenseTransaction: {
    matches: [/^\D*add\D*(expense|transaction)\D*$/, /^\D*\bsplit\D*(expense|bill)s?\D*$/],
  },
  isTutorialAddIncomeTransaction: {
    matches: [/^\D*add\D*(income|transaction)\D*$/],
  },
  isAddIncome,
  isAddExpense,
  isChangeLanguage: {
    matches: [
      /^(language|tieng viet|vietnamese|tieng anh|english)/,
      /(change|switch|speak).*(language|tieng viet|vietnamese|tieng anh|english)/,
    ],
    except: /\d/,
  },
  isAccountLinking,
  isSetSubscription: {
    matches: [
      /^\D*\b(subscribe|notification|remind|reminder|reminding|notify|alarm|subscription|opt in)\b\D*$/,
      /^\D*opt\D*in\D*$/,
    ],
  },
  isUnsubscribe: {
    matches: [
      /^\D*\b(unsubscribe|discontinue|turn\s*off|opt\D*out)\D*$/,
      /^\bstop\s*(subscription|subscribe|subscribing)\D*$/,
    ],
  },
  isExpense: {
    matches: [
      /^\D*\bis\s+\D*expense\b\D*$/,
      /^\s*this\s+expense\b\D*$/,
      /\bit['’]?s (an )?expense\b\D*$/,
    ],
    except: /^\D*\bis\s+\D*income\b\D*$/,
    exceptOriginal: QUESTION,
  },
  isIncome: {
    matches: [
      /^\D*\bis\s+\D*income\b\D*$/,
      /^\s*this\s+income\b\D*$/,
      /\bit['’]?s (an )?income\b\D*$/,
    ],
    except: /^\D*\bis\s+\D*expense\b\D*$/,
    exceptOriginal: QUESTION,
  },
  isChangeCategory: {
    matches: [/^\D*(category|categories)\D*$/],
  },
  isAddTag: {
    matches: [/^\D*tag\D*$/],
  },
  isChangeJar: {
    matches: [/^\D*(change jar|change budgeting)\D*$/],
  },
  isSendMoney: {
    matches: [/^\D*send\s*money\D*$/, TRANSFER_WITH_AMOUNT],
    except: /cancel|stop|history|list/,
  },
  isCancel: {
    matches: [/^\D*\b(cancel|stop|quit)\D*$/],
    except: /subscription|subscribe|subscribing/,
  },
  isEditNote: {
    matches: [/^\D*\b(add|change|edit|update)\D*note\D*$/],
  },
  isAccept: {
    matches: [/^\s*i?\s*accept\s*$/],
  },
  isDecline: {
    matches: [/^\s*i?\s*decline\s*$/],
  },
})
