/*
 * Maps the mode and the device type to a flat set of translation keys for the two new password
 * fields, the instruction and the submit button. The phone or tablet set is fixed at load time,
 * and each call then only picks between that and the set for a first password.
 */
import DeviceScale from '@/core/constants/deviceScale'
import type { TranslationKey } from '@/core/translation/keys'

/**
 * Each entry is required, so a set that lacks a text does not compile.
 */
interface PasswordTexts {
  instruction: TranslationKey
  newPassword: TranslationKey
  newPasswordPlaceholder: TranslationKey
  reEnterPassword: TranslationKey
  reEnterPasswordPlaceholder: TranslationKey
  submit: TranslationKey
}

const PHONE: PasswordTexts = {
  instruction: 'authentication.update.instruction',
  newPassword: 'authentication.update.newPassword',
  newPasswordPlaceholder: 'authentication.update.placeholderNewPassword',
  reEnterPassword: 'authentication.update.reEnterPassword',
  reEnterPasswordPlaceholder: 'authentication.update.placeholderReNewPassword',
  submit: 'authentication.change.changePassword',
}

const TABLET: PasswordTexts = {
  instruction: 'authen.change.text',
  newPassword: 'authen.change.labelNewPassLabel',
  newPasswordPlaceholder: 'authen.change.newPassPlaceholder',
  reEnterPassword: 'authen.change.reEnterPassLabel',
  reEnterPasswordPlaceholder: 'authen.change.reEnterPassPlaceholder',
  submit: 'authen.change.changePasswordBtn',
}

/** A first password is not "new", and nothing is changed by it. */
const FIRST_PASSWORD: PasswordTexts = {
  instruction: 'authen.change.text',
  newPassword: 'authen.change.labelYourPass',
  newPasswordPlaceholder: 'authen.change.yourPassPlaceholder',
  reEnterPassword: 'authen.change.reEnterYourPass',
  reEnterPasswordPlaceholder: 'authen.change.reEnterYourPass',
  submit: 'authen.change.setPassword',
}

/**
 * Later calls reuse this choice. A test that needs the other device has to mock DeviceScale before
 * this module is imported.
 */
const CHANGE = DeviceScale.isTablet() ? TABLET : PHONE

/**
 * With true the device plays no part, since a first password has the same keys on both.
 */
export const passwordTexts = (isSetPassword: boolean) => (isSetPassword ? FIRST_PASSWORD : CHANGE)
