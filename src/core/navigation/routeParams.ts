import type { IconName } from '@/core/constants/iconNames'
import type { SharedMember } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import type { PinnedPage, PinnedScreen, PinnedSort } from '@/core/types/pinnedPage'
import type { GroupReportType } from '@/core/types/report'
import type { JumpFilter, Transaction, TransactionFilter } from '@/core/types/transaction'

/** What `AppHeader` reads; a caller or the screen itself may set it on any route. */
export interface HeaderParams {
  title?: string
  leftIcon?: IconName
  rightIcon?: IconName
  isLeftTitle?: boolean
  /** The screen was opened from the chat, which opens again on the way back. */
  isChat?: boolean
}

type NoParams = Record<never, never>

interface LanguageParams {
  /** The choice is a step on the way in: the next screen follows by itself. */
  fromAuthStack?: boolean
}

interface CurrencyParams {
  /** The choice is the last step of making a profile. */
  isSelectProfile?: boolean
  /** The profile is the person's first one. */
  fromAuthStack?: boolean
}

/** A link in a mail proves with its token whose mail it was. */
interface MailedTokenParams {
  meteorToken: string
}

/** Only what a person pinned has an id here: a default pin opens its screen like any button. */
interface PinnedParams {
  pinPageId?: string
  pinPageData?: PinnedPage | null
}

interface HistoryJump {
  filters: JumpFilter
  groupReportType?: GroupReportType | ''
}

interface HistoryParams extends PinnedParams {
  /** A jump from the dashboard or the report. */
  params?: HistoryJump | null
  chatScreenParams?: HistoryJump | null
  isFromChatReport?: boolean
  /** What the list shows may have changed while the chat lay above it. */
  isRefresh?: boolean
  isSendMoney?: boolean
  /** The transaction that a tablet shows beside the list. */
  id?: string
}

interface ReportParams extends PinnedParams {
  /** A jump from the dashboard or the history. */
  params?: {
    filters: JumpFilter
    groupTotalTransactionHistory?: GroupReportType | ''
  } | null
  chatScreenParams?: {
    filters: JumpFilter
    groupTotalReportChat?: GroupReportType | ''
  } | null
  isFromChatReport?: boolean
}

export type EditTransactionType =
  'info' | 'category' | 'tags' | 'jar-budgeting' | 'send-money' | 'split-bill'

/** Also the options of the form that a tablet shows in a dialog. */
export interface TransactionFormParams extends HeaderParams {
  /** The transaction to change; empty to add one. */
  id?: string
  transactionParams?: Transaction | null
  editTransactionType?: EditTransactionType | ''
  isIncome?: boolean
  isSendMoney?: boolean
  isExpenseGroup?: boolean
}

/** Also the options of the editor that a tablet shows in a dialog. */
export interface PinPageParams extends HeaderParams {
  /** The pin to change; none to make one. */
  pinPageData?: PinnedPage | null
  screen?: PinnedScreen | null
  filters?: TransactionFilter | null
  sort?: PinnedSort | null
  /** Its title stands for the pin of a transaction's detail. */
  transactionDetail?: Transaction | null
}

/** What a screen needs for itself, by its route. A param without `?` cannot be left out. */
interface ScreenParams {
  SIGN_IN: NoParams
  SIGN_UP: {
    /** A guest makes an account for the records of this device. */
    isUpgrade?: boolean
  }
  PASSWORD_RECOVERY: { email?: string }
  UPDATE_PASSWORD: MailedTokenParams
  EMAIL_VERIFY: { email: string }
  EMAIL_VERIFY_STATUS: MailedTokenParams
  FORCE_UPDATE: NoParams
  AUTHENTICATE_LANGUAGE: LanguageParams
  CURRENCY: CurrencyParams

  MAIN_BOTTOM_TAB: NoParams
  HOME: NoParams
  TRANSACTION_HISTORY: HistoryParams
  EMPTY: NoParams
  REPORT: ReportParams
  PINS: NoParams

  QUICK_PINS: NoParams
  ADD_PROFILE: {
    /** It is the person's first profile: there is no way back, and a restart returns to the choice. */
    isSelectProfile?: boolean
  }
  CONGRATULATION: {
    description: string | null
    /** Leads on to the next step. */
    myOnPress: () => void
  }
  MENU: NoParams
  ACCOUNT_SETTINGS: NoParams
  CHANGE_PASSWORD: {
    /** The account has no password yet: a provider signs it in. */
    isSetPassword: boolean
  }
  NOTIFICATION: NoParams
  REMIND_TRANSACTION: NoParams
  /** One screen turns both kinds of notice on and off. */
  TUTORIALS_STATUS: { type: 'TUTORIALS' }
  UPDATE_STATUS: { type: 'UPDATE' }
  MAIN_LANGUAGE: LanguageParams
  TRANSACTION_DETAIL: PinnedParams & { id: string }
  TRANSACTION_CRUD: TransactionFormParams
  MAIN_UPDATE_PASS: MailedTokenParams
  PIN_PAGE: PinPageParams
  MAIN_SYNCHRONIZATION: NoParams
  CURRENCY_SETTING: NoParams
  HELP_AND_FEEDBACK: NoParams
  LEGAL_POLICIES: {
    /** The page that shows first. */
    unitControlIndexDefault?: number
  }
  RATING_APP: NoParams
  PROFILE_SETTINGS: NoParams
  MAIN_CURRENCY: CurrencyParams
  JARS_BUDGETING_MANAGEMENT: NoParams
  EXCHANGE_RATE: NoParams
  TUTORIAL: NoParams
  TUTORIAL_DETAIL: PinnedParams & {
    featureId: string
    /** The title, as it was given. */
    featureName: string
    featureLanguage?: string
  }
  LOW_BUDGET_WARNING: PinnedParams
  INCOME_AUTO_SPLIT: PinnedParams
  PROFILE_SHARING: NoParams
  ADD_PARTNER: {
    /** Nobody is invited twice. */
    familyMembers?: SharedMember[]
  }
  INFO: NoParams
}

/** Every route that has a screen, with all that its screen and its header may be opened with. */
export type RouteParams = { [Name in keyof ScreenParams]: ScreenParams[Name] & HeaderParams }

export type RouteName = keyof RouteParams

/** The routes that open without params. */
export type PlainRouteName = {
  [Name in RouteName]: NoParams extends RouteParams[Name] ? Name : never
}[RouteName]

interface ThreadParams {
  /** The message whose thread it is. */
  threadHeaderMessage: ChatMessage
  /** Shows until the thread has a summary. */
  labelHeader?: string
  isGlobal?: boolean
  /** The thread answers its first message as it opens. */
  isReplying?: boolean
  /** The answer to an invitation, to be posted as the thread opens. */
  invitedType?: 'ACCEPT' | 'DECLINE' | ''
  /** The change of a transaction that starts as the thread opens. */
  quickActionType?: 'ADD_TAGS' | 'CHANGE_CATEGORY' | ''
}

/** The chat's own stack, which `navigate` does not reach. One screen draws both routes. */
export type ChatRouteParams = {
  MAIN_CHAT: Partial<Record<keyof ThreadParams, undefined>>
  THREAD_CHAT: ThreadParams
}

declare global {
  namespace ReactNavigation {
    // `useNavigation` knows the routes by it.
    interface RootParamList extends RouteParams {}
  }
}
