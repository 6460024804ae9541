/*
 * Draws a caption with the number of new messages between two thin lines. The caller decides
 * whether to show it, as a count of 0 is not handled here.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, DeviceScale, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** A line between the read messages and the new ones. */
export function NewMessageLine({ numberMessage }: { numberMessage: number }) {
  const { t } = useTranslate()

  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Text type="caption" color={COLORS.PRIMARY80}>
        {t('messagesReply.newMessage', { numberMessage, plural: numberMessage > 1 ? 's' : '' })}
      </Text>
      <View style={styles.line} />
    </View>
  )
}

/**
 * Both lines have `flex: 1`, so they share the remaining width equally and the caption stays
 * centred.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_8 },
  line: { flex: 1, height: DeviceScale.isiOS() ? 0.5 : 0.7, backgroundColor: COLORS.PRIMARY80 },
})
