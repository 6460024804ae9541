import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { IconProps } from '@/components/Icon/Icon'
import type { IconName } from '@/core/constants/iconNames'

export type DialogButtonType = 'primary' | 'secondary' | 'danger'

interface DialogButton {
  labelButton: string
  onPressButton: () => void
  typeButton: DialogButtonType
  styles?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** Texts are translated by the caller. An empty text leaves its element out. */
export interface DialogOptions {
  iconName: IconName | ''
  iconProps: Partial<IconProps>
  title: string
  titleTextStyle?: StyleProp<TextStyle>
  content: string
  /** Adds the formula of a group's total expense. */
  isGroupExpenseDesc: boolean
  /** Adds the formula of the total budget. */
  isTotalBudgetDesc: boolean
  checkBoxContent: string
  onPressCheckBox: () => void
  /** Starts the one-line input, which shows only with a text; one blank makes it start empty. */
  inputValue: string
  placeholderText?: string
  onChangeValue: (value: string) => void
  labelButtonNo: string
  labelButtonYes: string
  typeButtonNoProps: DialogButtonType
  typeButtonYesProps: DialogButtonType
  /** Runs after the dialog has closed. */
  onPressNo?: () => void
  /** Runs before the dialog closes. */
  onPressYes?: () => void
  customButtonsLayout?: { direction?: 'column'; buttons: DialogButton[] }
  isDisableBackdropPress: boolean
}

const doNothing = () => {}

export const DIALOG_DEFAULTS: DialogOptions = {
  iconName: '',
  iconProps: {},
  title: '',
  titleTextStyle: undefined,
  content: '',
  isGroupExpenseDesc: false,
  isTotalBudgetDesc: false,
  checkBoxContent: '',
  onPressCheckBox: doNothing,
  inputValue: '',
  placeholderText: undefined,
  onChangeValue: doNothing,
  labelButtonNo: '',
  labelButtonYes: '',
  typeButtonNoProps: 'secondary',
  typeButtonYesProps: 'primary',
  onPressNo: doNothing,
  onPressYes: doNothing,
  customButtonsLayout: undefined,
  isDisableBackdropPress: false,
}
