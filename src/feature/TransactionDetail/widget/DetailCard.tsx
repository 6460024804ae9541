/*
 * Frames one part of the transaction detail as a card, with an optional heading and edit button
 * above whatever children the caller passes.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ButtonIcon } from '@/components/ButtonIcon/ButtonIcon'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

interface DetailCardProps {
  /**
   * The edit button sits inside the heading, so without a title onPressEdit has no effect.
   */
  title?: string
  /** Adds an edit button. */
  onPressEdit?: () => void
  children?: ReactNode
}

/** Card for one part of a transaction. */
export function DetailCard({ title, onPressEdit, children }: DetailCardProps) {
  const { t } = useTranslate()

  // The button's label joins the word for editing with the title, because a screen reader could
  // not tell the icons of several cards apart.
  return (
    <View style={styles.card}>
      {title && (
        <View style={styles.heading}>
          <Text type="h5" accessibilityRole="header" aria-level={2} style={styles.title}>
            {title}
          </Text>
          {onPressEdit && (
            <ButtonIcon
              name="edit"
              size={normalize(20)}
              color={COLORS.PRIMARY80}
              accessibilityLabel={`${t('control.edit')} ${title}`}
              onPress={onPressEdit}
            />
          )}
        </View>
      )}
      {children}
    </View>
  )
}

/**
 * The title's flex pushes the edit button to the far end of the row.
 */
const styles = StyleSheet.create({
  card: {
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_16,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
    boxShadow: '0 1px 4px rgba(31, 41, 51, 0.06)',
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_8 },
  title: { flex: 1 },
})
