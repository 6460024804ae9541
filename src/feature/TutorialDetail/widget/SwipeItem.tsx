/*
 * Draws one page of a tutorial: a picture, or an icon in its place, above a title and a text that
 * scroll on their own. The page takes the size that the caller passes, and the texts fill the
 * height that the picture leaves.
 */
import { Image } from 'expo-image'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { COLORS, DeviceScale, normalize, SCALEWIDTH, SPACING } from '@/core/constants'
import type { TutorialStep } from '@/core/types/tutorial'
import { DOTS_HEIGHT } from './dotsHeight'
import { justifiedStyle } from './justifiedStyle'

interface SwipeItemProps {
  item: TutorialStep
  /** Size of the page. */
  size: { width: number; height: number }
}

/** Tutorial page with a picture and a text. */
export function SwipeItem({ item, size }: SwipeItemProps) {
  const { title, content, attachments } = item
  // Only the first attachment is shown. A missing or empty list gives undefined, which leads to
  // the icon.
  const source = attachments?.[0]
  // Holds the source that failed instead of a flag, so a different source gets its own attempt
  // without a reset.
  const [failedSource, setFailedSource] = useState<string>()

  // The icon's box shares the `picture` style, so the texts stay in place when a failed picture is
  // replaced.
  return (
    <View style={[styles.page, size]}>
      {source && source !== failedSource ? (
        <Image
          accessibilityLabel=""
          source={source}
          contentFit="cover"
          priority="high"
          style={styles.picture}
          onError={() => setFailedSource(source)}
        />
      ) : (
        <View style={[styles.picture, styles.noPicture]}>
          <Icon name="image" size={normalize(48)} color={COLORS.NEUTRAL40} />
        </View>
      )}
      <ScrollView style={styles.texts} contentContainerStyle={styles.text}>
        <Text type="h4" accessibilityRole="header" aria-level={2}>
          {title}
        </Text>
        <Text type="body1" style={justifiedStyle}>
          {content}
        </Text>
      </ScrollView>
    </View>
  )
}

/**
 * Read once when the module loads, as the styles below are.
 */
const isTablet = DeviceScale.isTablet()

/**
 * The limit of 63% applies to the height of the page: on a phone page 500 high, the picture is at
 * most 315 high, even if its scaled height is greater.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: isTablet ? SPACING.SPACING_24 : 0 },
  picture: {
    width: SCALEWIDTH(100),
    height: SCALEWIDTH(120),
    // Leaves about a third of a low window to the texts.
    maxHeight: '63%',
    borderRadius: isTablet ? SPACING.SPACING_16 : 0,
  },
  noPicture: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.NEUTRAL20,
  },
  texts: { flex: 1, width: SCALEWIDTH(100), marginBottom: DOTS_HEIGHT },
  text: { gap: SPACING.SPACING_8, padding: SPACING.SPACING_16, paddingBottom: 0 },
})
