/*
 * Draws a floating button and leaves the action to its caller through a callback. The flag
 * `disabled` changes the button type, the icon color and the shadow together, so the three cannot
 * disagree.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Button } from '@/components/Button/Button'
import { Icon } from '@/components/Icon/Icon'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

interface SharePartnerProps {
  disabled: boolean
  goToAddPartnerScreen: () => void
}

/** Button that floats above the list and opens the form to invite a partner. */
export function SharePartner({ disabled, goToAddPartnerScreen }: SharePartnerProps) {
  const { t } = useTranslate()
  // The inset keeps the button clear of the system area at the bottom edge, such as a home
  // indicator.
  const { bottom } = useSafeAreaInsets()

  return (
    <View style={[styles.place, { bottom: bottom + SPACING.SPACING_8 }]}>
      <Button
        type={disabled ? 'disabled' : 'default'}
        label={t('button.addPartner')}
        onPress={goToAddPartnerScreen}
        style={!disabled && styles.raised}
      >
        <Icon
          name="share_line"
          size={SPACING.SPACING_20}
          color={disabled ? COLORS.NEUTRAL30 : COLORS.NEUTRAL100}
        />
      </Button>
    </View>
  )
}

/**
 * The absolute position takes the button out of the layout, so the list keeps its full height.
 * With `box-none` the container ignores touches and only its children receive them.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center', pointerEvents: 'box-none' },
  raised: { boxShadow: '0 4px 16px rgba(31, 41, 51, 0.2)' },
})
