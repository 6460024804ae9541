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

/** All texts must already be translated. An empty text hides its element. */
export interface DialogOptions {
  iconName: IconName | ''
  iconProps: Partial<IconProps>
  title: string
  titleTextStyle?: StyleProp<TextStyle>
  content: string
  /** Whether to explain a group's total expense. See `GroupExpenseFormula`. */
  isGroupExpenseDesc: boolean
  /** Whether to explain the total budget. See `TotalBudgetFormula`. */
  isTotalBudgetDesc: boolean
  checkBoxContent: string
  onPressCheckBox: () => void
  /** The initial text of the text field. An empty string hides the field, so pass a space for an empty field. */
  inputValue: string
  placeholderText?: string
  onChangeValue: (value: string) => void
  labelButtonNo: string
  labelButtonYes: string
  typeButtonNoProps: DialogButtonType
  typeButtonYesProps: DialogButtonType
  /** Called after the dialog has closed. */
  onPressNo?: () => void
  /** Called before the dialog closes. */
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
