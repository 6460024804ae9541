/*
 * Chooses the translation keys for the password screen by mode and device. A first password has
 * one set for both devices, while a change has separate ones for phone and tablet. The result also
 * shapes the form, because a set without oldPassword means that the field is not shown.
 */
import { DeviceScale } from '@/core/constants'
import type { TranslationKey } from '@/core/translation/keys'

/**
 * Keys, not finished texts: the caller still has to translate them.
 */
interface FieldTexts {
  label: TranslationKey
  placeholder: TranslationKey
}

interface PasswordTexts {
  instruction: TranslationKey
  /** Undefined if the account has no password yet. */
  oldPassword?: FieldTexts
  newPassword: FieldTexts
  reEnterPassword: FieldTexts
  submit: TranslationKey
}

const CHANGE_ON_PHONE: PasswordTexts = {
  instruction: 'authentication.update.instruction',
  oldPassword: {
    label: 'authentication.change.oldPassword',
    placeholder: 'authentication.change.placeholderOldPassword',
  },
  newPassword: {
    label: 'authentication.update.newPassword',
    placeholder: 'authentication.update.placeholderNewPassword',
  },
  reEnterPassword: {
    label: 'authentication.update.reEnterPassword',
    placeholder: 'authentication.update.placeholderReNewPassword',
  },
  submit: 'authentication.change.changePassword',
}

const CHANGE_ON_TABLET: PasswordTexts = {
  instruction: 'authen.change.text',
  oldPassword: {
    label: 'authen.change.labelOldPassLabel',
    placeholder: 'authen.change.oldPassPlaceholder',
  },
  newPassword: {
    label: 'authen.change.labelNewPassLabel',
    placeholder: 'authen.change.newPassPlaceholder',
  },
  reEnterPassword: {
    label: 'authen.change.reEnterPassLabel',
    placeholder: 'authen.change.reEnterPassPlaceholder',
  },
  submit: 'authen.change.changePasswordBtn',
}

/**
 * Leaves out oldPassword on purpose of the mode: there is none to ask for. Adding it would bring
 * the field back.
 */
const SET_TEXTS: PasswordTexts = {
  instruction: 'authen.change.text',
  newPassword: {
    label: 'authen.change.labelYourPass',
    placeholder: 'authen.change.yourPassPlaceholder',
  },
  reEnterPassword: {
    label: 'authen.change.reEnterYourPass',
    placeholder: 'authen.change.reEnterYourPass',
  },
  submit: 'authen.change.setPassword',
}

/**
 * Evaluated once when the module loads, so the device type is not checked again on later calls.
 */
const CHANGE_TEXTS = DeviceScale.isTablet() ? CHANGE_ON_TABLET : CHANGE_ON_PHONE

/**
 * The mode takes precedence over the device: with true, a tablet and a phone get the same set.
 */
export const getPasswordTexts = (isSetPassword: boolean) =>
  isSetPassword ? SET_TEXTS : CHANGE_TEXTS
