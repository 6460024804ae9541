/*
 * Shows the screen that follows the creation of a profile: confetti and the mascot above a title
 * and the description from the route. The button's action also comes from the route parameters, so
 * whoever opens the screen decides what a press does. Tablet and phone share the content and
 * differ in the background image and in the place of the button.
 */
import { StyleSheet, View } from 'react-native'
import { ActionBar } from '@/components/ActionBar/ActionBar'
import { Background } from '@/components/Background/Background'
import { Button } from '@/components/Button/Button'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { Text } from '@/components/Text/Text'
import { COLORS, DeviceScale, normalize, RESOURCES, SPACING } from '@/core/constants'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useTranslate } from '@/core/translation/useTranslate'
import { JumpingMascot } from '@/feature/Congratulation/widget/JumpingMascot'
import { Confetti } from './widget/Confetti'

const { BACKGROUND } = RESOURCES

/** Confirms that a new profile is ready, with a button to set its currency. */
export function CongratulationScreen() {
  const { t } = useTranslate()
  const { description, myOnPress } = useRouteParams<'CONGRATULATION'>()
  // Built once and placed in exactly one of two spots: inside the centred content on a tablet, or
  // in the action bar below the background otherwise.
  const button = <Button label={t('button.setCurrency')} onPress={myOnPress} />

  return (
    <SafeAreaViewProvider>
      <Background
        source={
          isTablet
            ? BACKGROUND.CONGRATULATION_BACKGROUND_TABLET
            : BACKGROUND.CONGRATULATION_BACKGROUND
        }
        style={styles.content}
      >
        <Confetti />
        <JumpingMascot />
        <Text type="h2" centered accessibilityRole="header">
          {t('congratulation.title')}
        </Text>
        <Text type="h3" centered color={COLORS.NEUTRAL60}>
          {description}
        </Text>
        {isTablet && <View style={styles.button}>{button}</View>}
      </Background>
      {!isTablet && <ActionBar>{button}</ActionBar>}
    </SafeAreaViewProvider>
  )
}

/**
 * Read once when the module loads. The component above can use it because it renders only after
 * the whole module has run.
 */
const isTablet = DeviceScale.isTablet()

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_24,
  },
  button: { width: normalize(320) },
})
