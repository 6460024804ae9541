/*
 * Shows the message and the reset link as a single touchable line under the email field.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

interface ExistingAccountErrorProps {
  message: string
  /**
   * Runs on a press anywhere in the line, including the message, because the touchable wraps both
   * texts.
   */
  onForgotPassword: () => void
}

/** Error for an address that already has an account, with a link to reset the password. */
export function ExistingAccountError({ message, onForgotPassword }: ExistingAccountErrorProps) {
  const { t } = useTranslate()

  return (
    <Touchable
      accessibilityRole="link"
      hitSlop={{ top: 4, bottom: 12 }}
      onPress={onForgotPassword}
      style={styles.line}
    >
      <Text danger accessibilityLiveRegion="polite">
        {message}{' '}
        <Text bold color={COLORS.INFO60}>
          {t('authentication.signIn.forgotPassword')}
        </Text>
      </Text>
    </Touchable>
  )
}

/**
 * The negative margin equals the minimum height, so a line of that height takes no additional
 * vertical space. A longer message adds only its excess.
 */
const styles = StyleSheet.create({
  line: {
    minHeight: SPACING.SPACING_16,
    marginTop: -SPACING.SPACING_16,
    paddingTop: SPACING.SPACING_2,
  },
})
