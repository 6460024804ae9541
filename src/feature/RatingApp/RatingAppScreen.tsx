/*
 * Shows a picture, a store badge, the stars and a submit button, while `useRatingApp` holds the
 * rating and sends it. The content scrolls, but the action bar lies outside the scroll view, so
 * the submit button stays visible. All sizes are computed once when the module loads, and only the
 * choice between the two layouts follows the window.
 */
import { Image, StyleSheet, View } from 'react-native'
import { ActionBar } from '@/components/ActionBar/ActionBar'
import { Button } from '@/components/Button/Button'
import { FadingScrollView } from '@/components/FadingScrollView/FadingScrollView'
import { Rating } from '@/components/Rating/Rating'
import { Text } from '@/components/Text/Text'
import {
  COLORS,
  CONTAINER_SIZE,
  DeviceScale,
  normalize,
  RESOURCES,
  SCREEN_HEIGHT,
  SPACING,
} from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useIsWindowLow } from '@/core/utils/useIsWindowLow'
import { useRatingApp } from './useRatingApp'

/** Lets the user rate the app with one to five stars. */
export function RatingAppScreen() {
  const { t } = useTranslate()
  const { defaultRating, onFinishRating, isChangedRating, submitStar } = useRatingApp()
  // Switches three styles together: the page becomes a row, the band a column at its side, and the
  // question fills the rest. Changing only one of them would break the layout.
  const isLow = useIsWindowLow()

  // In each style array the later entry wins, so the styles for the side layout must stay behind
  // the basic ones that they override.
  return (
    <View style={styles.screen}>
      <FadingScrollView
        style={styles.screen}
        contentContainerStyle={[styles.page, isLow && styles.pageOnSide]}
      >
        <View style={[styles.band, isLow && styles.bandOnSide]}>
          <View style={styles.circle} />
          <Image source={RESOURCES.BACKGROUND.RATING_APP} style={styles.picture} />
        </View>
        <View style={[styles.question, isLow && styles.questionOnSide]}>
          <Image source={STORE_BADGE} style={styles.badge} />
          <Text type="h3" centered accessibilityRole="header" aria-level={2}>
            {t('ratingApp.yourOpinion')}
          </Text>
          <Text type="body1" centered>
            {t('ratingApp.descOpinion')}
          </Text>
          <Rating defaultRating={defaultRating} onFinishRating={onFinishRating} />
        </View>
      </FadingScrollView>
      <ActionBar>
        <Button
          type={isChangedRating ? 'disabled' : 'default'}
          label={t('button.submit')}
          onPress={submitStar}
        />
      </ActionBar>
    </View>
  )
}

const { APPSTORE, CHPLAY_STORE } = RESOURCES.BACKGROUND
/**
 * Every platform other than iOS gets the second badge.
 */
const STORE_BADGE = DeviceScale.isiOS() ? APPSTORE : CHPLAY_STORE

/** Small enough to leave room for the stars in a tablet's panel and on a short phone. */
const PICTURE_SIZE = DeviceScale.isTablet()
  ? normalize(120)
  : Math.min(normalize(200), SCREEN_HEIGHT * 0.24)
/**
 * The circle is larger than the picture and lies behind it. A picture of 100 gives a circle of 160
 * with a radius of 80, and the band cuts off whatever extends beyond it.
 */
const CIRCLE_SIZE = PICTURE_SIZE * 1.6
/**
 * The width follows from this height in the ratio 528 to 144, so the badge is not distorted: a
 * height of 36 gives a width of 132.
 */
const BADGE_HEIGHT = normalize(36)

/**
 * These styles use the sizes above as soon as they are created, so the constants must stay before
 * them.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL0 },
  page: { flexGrow: 1, alignItems: 'center' },
  // In landscape mode, a phone shows the picture beside the stars instead of above them.
  pageOnSide: { flexDirection: 'row', alignItems: 'stretch' },
  bandOnSide: { width: '35%' },
  questionOnSide: {
    flex: 1,
    gap: SPACING.SPACING_4,
    maxWidth: '100%',
    padding: SPACING.SPACING_4,
  },
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    width: '100%',
    paddingVertical: SPACING.SPACING_20,
    backgroundColor: COLORS.PRIMARY25,
  },
  circle: {
    position: 'absolute',
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    backgroundColor: COLORS.NEUTRAL0,
    opacity: 0.3,
  },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  badge: { width: (BADGE_HEIGHT * 528) / 144, height: BADGE_HEIGHT },
  question: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_16,
    maxWidth: CONTAINER_SIZE.AUTHENTICATION_AREA_TABLET,
    padding: SPACING.SPACING_24,
  },
})
