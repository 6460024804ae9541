/*
 * Draws one jar as an icon, its name and its value, with optional content at the end. The row
 * compares the two numbers itself and leaves their format to the caller, so it serves amounts and
 * percentages alike.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { CategoryIcon } from '@/feature/shared/CategoryIcon/CategoryIcon'

interface JarChangeRowProps {
  /**
   * Selects both the icon and the translated name.
   */
  code: string
  before: number
  after: number
  formatValue: (value: number) => string
  /**
   * Placed after the texts, such as the ON or OFF of a warning.
   */
  children?: ReactNode
}

/** Shows the new value of a jar. If the value has changed, also shows the old one, crossed out. */
export function JarChangeRow({ code, before, after, formatValue, children }: JarChangeRowProps) {
  const { tText } = useTranslate()
  // Compares the numbers, not the formatted texts. A change from 10 to 0 shows a bold 0 beside a
  // crossed-out 10, while 10 and 10 show a single grey value.
  const hasChanged = before !== after

  return (
    <View style={styles.row}>
      <CategoryIcon code={code} />
      <View style={styles.texts}>
        <Text type="subhead">{tText(category(code, true).category)}</Text>
        <View style={styles.values}>
          <Text
            type="caption"
            bold={hasChanged}
            color={hasChanged ? COLORS.SUCCESS50 : COLORS.NEUTRAL40}
          >
            {formatValue(after)}
          </Text>
          {hasChanged && (
            <Text type="small" gray lineThrough>
              {formatValue(before)}
            </Text>
          )}
        </View>
      </View>
      {children}
    </View>
  )
}

/**
 * The texts take up the free width, which pushes the children to the end of the row. A long old
 * value wraps below the new one.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_10,
    paddingVertical: SPACING.SPACING_8,
    borderBottomWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
  texts: { flex: 1, gap: SPACING.SPACING_2 },
  values: {
    flexDirection: 'row',
    alignItems: 'baseline',
    flexWrap: 'wrap',
    gap: SPACING.SPACING_4,
  },
})
