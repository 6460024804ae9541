/*
 * Lays a scrolling row of chips over the bottom edge of its container. Pressing a chip passes its
 * translated label, not the translation key, to onChoose, so the caller receives the text that the
 * user saw.
 */
import { StyleSheet, View } from 'react-native'
import { Chip } from '@/components/Chip/Chip'
import { HorizontalScroll } from '@/components/HorizontalScroll/HorizontalScroll'
import { keepFocusProps } from '@/components/Input/frameFocus'
import { COLORS, SPACING } from '@/core/constants'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'

interface SuggestedMessagesProps {
  /**
   * Each title is also the React key of its chip, so a list must not repeat one.
   */
  suggestions: readonly { title: TranslationKey }[]
  /** Called with the text of the pressed chip. */
  onChoose: (text: string) => void
}

/** A row of chips with suggested messages, at the bottom of the message list. */
export function SuggestedMessages({ suggestions, onChoose }: SuggestedMessagesProps) {
  const { t } = useTranslate()

  // With "handled", a tap on a chip works while the keyboard is open, instead of only closing it.
  // The strip itself takes no touches because of box-none.
  return (
    <View {...keepFocusProps} pointerEvents="box-none" style={styles.strip}>
      <HorizontalScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.chips}>
        {suggestions.map(({ title }) => (
          <Chip
            key={title}
            look="primary"
            textType="body2"
            label={t(title)}
            onPress={() => onChoose(t(title))}
            style={styles.chip}
          />
        ))}
      </HorizontalScroll>
    </View>
  )
}

/**
 * The gradient is solid from 60% of the height down, so messages fade out behind the chips.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    backgroundImage: `linear-gradient(${COLORS.TRANSPARENT}, ${COLORS.NEUTRAL0} 60%)`,
  },
  chips: {
    gap: SPACING.SPACING_8,
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_12,
  },
  chip: { backgroundColor: COLORS.NEUTRAL0 },
})
