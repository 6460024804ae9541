/*
 * Shows a centred picture with a heading and a note below it. Both texts are chosen by the same
 * `isGlobal` flag, so they match.
 */
import { Image, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { DeviceScale, IPAD_SCALABLE, RESOURCES, SCALEWIDTH, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** Shown instead of the list if a chat has no messages. */
export function EmptyChat({ isGlobal }: { isGlobal: boolean }) {
  const { t } = useTranslate()

  return (
    <View style={styles.center}>
      <Image source={RESOURCES.ICON.EMPTY_MESSAGES} resizeMode="contain" style={styles.picture} />
      <Text type="h5" centered>
        {t(isGlobal ? 'messagesReply.emptyGlobalMessages' : 'messagesReply.emptyMessages')}
      </Text>
      <Text type="body1" centered>
        {t(isGlobal ? 'messagesReply.emptyGlobalMessagesNote' : 'messagesReply.emptyMessagesNote')}
      </Text>
    </View>
  )
}

/**
 * Calculated once, when the module loads, so a later change of the window size does not resize the
 * picture. Width and height share this value, and `contain` fits the image into the square without
 * cropping it.
 */
const PICTURE_SIZE = DeviceScale.isTablet() ? IPAD_SCALABLE(20) : SCALEWIDTH(40)

const styles = StyleSheet.create({
  center: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_24,
  },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
})
