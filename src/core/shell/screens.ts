/*
 * Gives the navigators a single place to import screens from. Finished screens are re-exported
 * from their feature folders, while the others are constants that all point to the same
 * `UnbuiltScreen` component. An importer sees no difference, so a screen can be finished without
 * touching the navigators, as long as its exported name stays the same.
 */
import { UnbuiltScreen } from './UnbuiltScreen'

/** Every screen of the stacks and tabs. One that is still to come is a line to replace. */
export { AccountSettingsScreen } from '@/feature/AccountSettings/AccountSettingsScreen'
export { AddPartnerScreen } from '@/feature/AddPartner/AddPartnerScreen'
export { AddProfileScreen } from '@/feature/AddProfile/AddProfileScreen'
export { ChangePasswordScreen } from '@/feature/ChangePassword/ChangePasswordScreen'
export { CongratulationScreen } from '@/feature/Congratulation/CongratulationScreen'
export { CurrencyScreen } from '@/feature/Currency/CurrencyScreen'
export { CurrencySettingScreen } from '@/feature/CurrencySetting/CurrencySettingScreen'
export { DashboardScreen } from '@/feature/Dashboard/DashboardScreen'
export { EmailVerifyScreen } from '@/feature/EmailVerify/EmailVerifyScreen'
export { EmailVerifyStatusScreen } from '@/feature/EmailVerifyStatus/EmailVerifyStatusScreen'
/**
 * The constant takes its value when this module loads, unlike the re-exports, which are live
 * bindings. If `UnbuiltScreen` came to import this module, even indirectly, the value might not be
 * set yet.
 */
export const ExchangeRateScreen = UnbuiltScreen
export { ForceUpdateScreen } from '@/feature/ForceUpdate/ForceUpdateScreen'
export const HelpAndFeedbackScreen = UnbuiltScreen
export { IncomeAutoSplitScreen } from '@/feature/IncomeAutoSplit/IncomeAutoSplitScreen'
/**
 * This is the same function as `ExchangeRateScreen`, not a copy, so only the route name tells the
 * two apart on screen.
 */
export const InfoScreen = UnbuiltScreen
export { JarsBudgetManagementScreen } from '@/feature/JarsBudgetManagement/JarsBudgetManagementScreen'
export { LanguageScreen } from '@/feature/Language/LanguageScreen'
export { LegalPoliciesScreen } from '@/feature/LegalPolicies/LegalPoliciesScreen'
export { LowBudgetWarningScreen } from '@/feature/LowBudgetWarning/LowBudgetWarningScreen'
export { MaintenanceScreen } from '@/feature/Maintenance/MaintenanceScreen'
export { MenuScreen } from '@/feature/Menu/MenuScreen'
/**
 * Both notification screens have their own export, so one can be replaced while the other stays a
 * placeholder.
 */
export const NotificationScreen = UnbuiltScreen
export const NotificationStatusScreen = UnbuiltScreen
export { PasswordRecoveryScreen } from '@/feature/PasswordRecovery/PasswordRecoveryScreen'
export { PinPageScreen } from '@/feature/PinPage/PinPageScreen'
export { PinsScreen } from '@/feature/Pins/PinsScreen'
export { ProfileSettingsScreen } from '@/feature/ProfileSettings/ProfileSettingsScreen'
export { ProfileSharingScreen } from '@/feature/ProfileSharing/ProfileSharingScreen'
export { QuickPinsScreen } from '@/feature/QuickPins/QuickPinsScreen'
export const RatingAppScreen = UnbuiltScreen
export const RemindTransactionScreen = UnbuiltScreen
export { ReportScreen } from '@/feature/Report/ReportScreen'
export { SignInScreen } from '@/feature/SignIn/SignInScreen'
export { SignUpScreen } from '@/feature/SignUp/SignUpScreen'
export { SynchronizationScreen } from '@/feature/Synchronization/SynchronizationScreen'
export { TransactionCRUDScreen } from '@/feature/TransactionCRUD/TransactionCRUDScreen'
export { TransactionDetailScreen } from '@/feature/TransactionDetail/TransactionDetailScreen'
export { TransactionHistoryScreen } from '@/feature/TransactionHistory/TransactionHistoryScreen'
/**
 * The placeholder reads only the route's name, so any params passed to this route have no effect.
 */
export const TutorialDetailScreen = UnbuiltScreen
export const TutorialsScreen = UnbuiltScreen
export { UpdatePasswordScreen } from '@/feature/UpdatePassword/UpdatePasswordScreen'
