/*
 * Renders a pressable row with an icon and a translated label, and hands each press to its
 * callback, which decides whether the user adds a profile or goes to the sign-up.
 */
import { StyleSheet } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

export function Footer({ onPressAddProfile }: { onPressAddProfile: () => void }) {
  const { t } = useTranslate()

  return (
    <Touchable onPress={onPressAddProfile} style={styles.footer}>
      <Icon name="add" size={normalize(20)} color={COLORS.NEUTRAL60} />
      <Text type="body1">{t('accountProfile.addProfile')}</Text>
    </Touchable>
  )
}

/**
 * The negative outline offset draws the outline inside the row's bounds instead of around them.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_16,
    borderTopWidth: 1,
    borderColor: COLORS.NEUTRAL20,
    outlineOffset: -2,
  },
})
