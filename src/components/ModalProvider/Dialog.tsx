/*
 * Lays out one dialog from its options and turns presses into callbacks and closing. An empty text
 * leaves its part out, and a text field appears only if `inputValue` is not empty. That same check
 * decides what the yes button does: submit the field or call `onPressYes`. The buttons and the
 * field's submit key share the same handler, so both ways of confirming behave alike.
 */
import { useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { CheckBox } from '@/components/CheckBox/CheckBox'
import { Icon } from '@/components/Icon/Icon'
import { InputInModal, type InputInModalHandle } from '@/components/InputInModal/InputInModal'
import { ModalCard } from '@/components/ModalManager/ModalCard'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { normalize, SCREEN_HEIGHT, SPACING } from '@/core/constants/deviceScale'
import { DialogButtons } from './DialogButtons'
import type { DialogOptions } from './dialogOptions'
import { GroupExpenseFormula, TotalBudgetFormula } from './Formula'

interface DialogProps {
  options: DialogOptions
  hide: () => void
}

/** The content of the app-wide dialog: an icon, texts, an optional check box or text field, and buttons. */
export function Dialog({ options, hide }: DialogProps) {
  const { iconName, title, content, checkBoxContent, inputValue } = options
  // Stays null while no text field is rendered.
  const input = useRef<InputInModalHandle>(null)
  // Only drives the tick on screen. `onPressCheckBox` gets no argument, so a caller that needs the
  // state must keep track of it.
  const [isTicked, setIsTicked] = useState(false)

  // Confirms the dialog. Without a text field and without `onPressYes`, the press does nothing and
  // the dialog stays open.
  const pressYes = () => {
    if (inputValue !== '') {
      // Passes `hide` on instead of calling it here, because the field refuses an empty text and
      // the dialog must then stay open to show the error.
      input.current?.handleSubmit(options.onChangeValue, hide)
      Keyboard.dismiss()
      return
    }
    if (!options.onPressYes) return
    options.onPressYes()
    hide()
  }
  const pressNo = () => {
    // Hides first, because `onPressNo` may open the next dialog. In the reverse order, `hide`
    // would close that new dialog.
    hide()
    options.onPressNo?.()
  }
  const pressCheckBox = () => {
    setIsTicked(!isTicked)
    options.onPressCheckBox()
  }

  return (
    <ModalCard style={styles.content}>
      {(iconName !== '' || title !== '') && (
        <View style={styles.heading}>
          {iconName !== '' && (
            <Icon
              name={iconName}
              size={normalize(28)}
              color={COLORS.WARNING50}
              {...options.iconProps}
            />
          )}
          <Text
            type="h4"
            accessibilityRole="header"
            aria-level={2}
            style={[styles.title, styles.lines, options.titleTextStyle]}
          >
            {title}
          </Text>
        </View>
      )}
      {content !== '' && (
        <Text type="body1" style={styles.lines}>
          {content}
        </Text>
      )}
      {options.isTotalBudgetDesc && <TotalBudgetFormula />}
      {options.isGroupExpenseDesc && <GroupExpenseFormula />}
      {checkBoxContent !== '' && (
        <Touchable
          accessibilityRole="checkbox"
          accessibilityState={{ checked: isTicked }}
          onPress={pressCheckBox}
          style={styles.checkRow}
        >
          <CheckBox checked={isTicked} />
          <Text type="body1" style={styles.title}>
            {checkBoxContent}
          </Text>
        </Touchable>
      )}
      {inputValue !== '' && (
        <InputInModal
          ref={input}
          inputValue={inputValue}
          placeholderText={options.placeholderText}
          onSubmitEditing={pressYes}
        />
      )}
      <DialogButtons options={options} onYes={pressYes} onNo={pressNo} hide={hide} />
    </ModalCard>
  )
}

/**
 * On a tablet with a `SCREEN_HEIGHT` of 1400, `lines` gives a line height of at least 1400 / 35 =
 * 40.
 */
const styles = StyleSheet.create({
  content: {
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_20,
    paddingBottom: SPACING.SPACING_12,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_12 },
  title: { flex: 1 },
  // Increases the line height on tablets, where lines are longer.
  lines: DeviceScale.isTablet() ? { lineHeight: Math.max(normalize(25), SCREEN_HEIGHT / 35) } : {},
  checkRow: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_12 },
})
