import type { IconName } from '@/core/constants/iconNames'
import type { SharedMember } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import type { PinnedPage, PinnedScreen, PinnedSort } from '@/core/types/pinnedPage'
import type { GroupReportType } from '@/core/types/report'
import type { JumpFilter, Transaction, TransactionFilter } from '@/core/types/transaction'

/** The params that `AppHeader` reads. Any route accepts them. */
export interface HeaderParams {
  title?: string
  leftIcon?: IconName
  rightIcon?: IconName
  isLeftTitle?: boolean
  /** Whether the screen was opened from the chat. Going back then opens the chat again. */
  isChat?: boolean
}

type NoParams = Record<never, never>

interface LanguageParams {
  /** Whether the user selects the language before signing in. The next screen then opens automatically. */
  fromAuthStack?: boolean
}

interface CurrencyParams {
  /** Whether selecting the currency is the last step of creating a profile. */
  isSelectProfile?: boolean
  /** Whether it is the user's first profile. */
  fromAuthStack?: boolean
}

/** The token from a link in an email. It proves that the email address belongs to the user. */
interface MailedTokenParams {
  meteorToken: string
}

/** The pin that opened the screen. Not set for default pins. */
interface PinnedParams {
  pinPageId?: string
  pinPageData?: PinnedPage | null
}

interface HistoryJump {
  filters: JumpFilter
  groupReportType?: GroupReportType | ''
}

interface HistoryParams extends PinnedParams {
  /** The filters to apply when the user comes from the dashboard or the report. */
  params?: HistoryJump | null
  chatScreenParams?: HistoryJump | null
  isFromChatReport?: boolean
  /** Makes the screen reload. Set when the chat closes, because the user may have added transactions there. */
  isRefresh?: boolean
  isSendMoney?: boolean
  /** The transaction that tablets show next to the list. */
  id?: string
}

interface ReportParams extends PinnedParams {
  /** The filters to apply when the user comes from the dashboard or the history. */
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

/** The params of the transaction form. Tablets show the form in a dialog instead of a screen. */
export interface TransactionFormParams extends HeaderParams {
  /** The id of the transaction to edit. Leave it out to add a new transaction. */
  id?: string
  transactionParams?: Transaction | null
  editTransactionType?: EditTransactionType | ''
  isIncome?: boolean
  isSendMoney?: boolean
  isExpenseGroup?: boolean
}

/** The params of the pin editor. Tablets show the editor in a dialog instead of a screen. */
export interface PinPageParams extends HeaderParams {
  /** The pin to edit. Leave it out to create one. */
  pinPageData?: PinnedPage | null
  screen?: PinnedScreen | null
  filters?: TransactionFilter | null
  sort?: PinnedSort | null
  /** The transaction to pin. Its title becomes the title of the pin. */
  transactionDetail?: Transaction | null
}

/** The params of each screen, by route name. */
interface ScreenParams {
  SIGN_IN: NoParams
  SIGN_UP: {
    /** Whether the user is a guest who signs up and keeps the records on this device. */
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
    /**
     * Whether this is the user's first profile. The user cannot skip this screen, and it opens again after a
     * restart.
     */
    isSelectProfile?: boolean
  }
  CONGRATULATION: {
    description: string | null
    /** Opens the next step. */
    myOnPress: () => void
  }
  MENU: NoParams
  ACCOUNT_SETTINGS: NoParams
  CHANGE_PASSWORD: {
    /** Whether the account has no password yet because the user signs in with a provider. */
    isSetPassword: boolean
  }
  NOTIFICATION: NoParams
  REMIND_TRANSACTION: NoParams
  /** Both routes show the same screen. */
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
    /** The index of the page that is shown first. */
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
    featureName: string
    featureLanguage?: string
  }
  LOW_BUDGET_WARNING: PinnedParams
  INCOME_AUTO_SPLIT: PinnedParams
  PROFILE_SHARING: NoParams
  ADD_PARTNER: {
    /** The current members, who cannot be invited again. */
    familyMembers?: SharedMember[]
  }
  INFO: NoParams
}

/** The params of each route, for the screen and its header. */
export type RouteParams = { [Name in keyof ScreenParams]: ScreenParams[Name] & HeaderParams }

export type RouteName = keyof RouteParams

/** The routes without required params. */
export type RouteNameWithoutParams = {
  [Name in RouteName]: NoParams extends RouteParams[Name] ? Name : never
}[RouteName]

interface ThreadParams {
  /** The message that the thread replies to. */
  threadHeaderMessage: ChatMessage
  /** The title to show until the thread has a summary. */
  labelHeader?: string
  isGlobal?: boolean
  /** Whether the assistant replies to the first message when the thread opens. */
  isReplying?: boolean
  /** The user's answer to an invitation. It is sent when the thread opens. */
  invitedType?: 'ACCEPT' | 'DECLINE' | ''
  /** The field that the user edits as soon as the thread opens. */
  quickActionType?: 'ADD_TAGS' | 'CHANGE_CATEGORY' | ''
}

/** The routes of the chat's own stack, which `navigate` cannot open. Both show the same screen. */
export type ChatRouteParams = {
  MAIN_CHAT: Partial<Record<keyof ThreadParams, undefined>>
  THREAD_CHAT: ThreadParams
}

declare global {
  namespace ReactNavigation {
    // Makes `useNavigation` aware of the route names and params.
    interface RootParamList extends RouteParams {}
  }
}
