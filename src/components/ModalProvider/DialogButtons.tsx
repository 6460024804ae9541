/*
 * Renders the dialog's buttons in one row: no, yes, and then a column of custom buttons if a
 * direction is set. The no and yes buttons leave closing to the handlers they are given, while a
 * custom button runs its own action and then hides the dialog.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { SPACING } from '@/core/constants/deviceScale'
import type { DialogButtonType, DialogOptions } from './dialogOptions'

interface DialogButtonsProps {
  options: DialogOptions
  onYes: () => void
  onNo: () => void
  hide: () => void
}

/**
 * Any type other than these two sets both flags to false, which leaves the button with its default
 * look.
 */
const getButtonProps = (type: DialogButtonType) => ({
  secondary: type === 'secondary',
  danger: type === 'danger',
})

export function DialogButtons({ options, onYes, onNo, hide }: DialogButtonsProps) {
  // The label of a custom button is also its React key, so labels must be unique within one
  // layout.
  const { labelButtonNo, labelButtonYes, customButtonsLayout } = options

  return (
    <View style={styles.row}>
      {labelButtonNo !== '' && (
        <Button
          label={labelButtonNo}
          {...getButtonProps(options.typeButtonNoProps)}
          onPress={onNo}
          style={styles.button}
        />
      )}
      {labelButtonYes !== '' && (
        <Button
          label={labelButtonYes}
          {...getButtonProps(options.typeButtonYesProps)}
          onPress={onYes}
          style={styles.button}
        />
      )}
      {customButtonsLayout?.direction && (
        <View style={styles.column}>
          {customButtonsLayout.buttons.map(
            ({ labelButton, onPressButton, typeButton, styles: style, textStyle }) => (
              <Button
                key={labelButton}
                label={labelButton}
                {...getButtonProps(typeButton)}
                textStyle={textStyle}
                style={style}
                onPress={() => {
                  onPressButton()
                  hide()
                }}
              />
            ),
          )}
        </View>
      )}
    </View>
  )
}

/**
 * `flex: 1` shares the row equally: in a row 300 wide with a gap of 8, two buttons get 146 each.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.SPACING_8 },
  button: { flex: 1, paddingHorizontal: SPACING.SPACING_8 },
  column: { flex: 1 },
})
