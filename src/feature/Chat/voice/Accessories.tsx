/*
 * Draws the row shown during a recording: a wave animation, a language button and the name of the
 * current language. It keeps no state, so the parent decides when it appears and what a press on
 * the button does.
 */
import { StyleSheet, View } from 'react-native'
import { ButtonIcon } from '@/components/ButtonIcon/ButtonIcon'
import { Lottie } from '@/components/Lottie/Lottie'
import { Text } from '@/components/Text/Text'
import { COLORS, RESOURCES, SCALEWIDTH, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

interface AccessoriesProps {
  isVisible: boolean
  /** The name of the language in which the user speaks. */
  currentLanguage: string
  onSwitch: () => void
}

/** Shows that the microphone is recording, and lets the user change the language. */
export function Accessories({ isVisible, currentLanguage, onSwitch }: AccessoriesProps) {
  const { t } = useTranslate()
  // This check must stay below the hook, because React needs the same hooks to run in each render.
  if (!isVisible) return null

  return (
    <View>
      <Lottie source={RESOURCES.JSON.WAVE} style={styles.wave} />
      <View style={styles.row}>
        <ButtonIcon
          name="language"
          size={BUTTON_SIZE}
          color={COLORS.NEUTRAL60}
          accessibilityLabel={t('chat.changeLanguage')}
          onPress={onSwitch}
        />
        <Text type="body1" accessibilityLiveRegion="polite">
          {currentLanguage}
        </Text>
        <View style={{ width: BUTTON_SIZE }} />
      </View>
    </View>
  )
}

/**
 * The empty view at the end of the row has this width too. It balances the button, so that
 * `space-between` keeps the language name in the middle.
 */
const BUTTON_SIZE = 25

const styles = StyleSheet.create({
  wave: { width: SCALEWIDTH(40), height: SCALEWIDTH(30) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: SPACING.SPACING_20,
    marginBottom: SPACING.SPACING_20,
  },
})
