/*
 * Draws a labelled grid of radio tiles and reports a press through `onChange`. It keeps no
 * selection of its own: the check mark moves only when the parent passes a new `selected`.
 * Background and content come from two optional functions, so one grid serves both icons and plain
 * colours.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, normalize, SPACING } from '@/core/constants'

interface LookPickerProps<Look extends string> {
  label: string
  /**
   * The values must be unique, as they are also the React keys. Their order gives the spoken
   * names: the third tile is read as the label followed by 3.
   */
  looks: readonly Look[]
  /**
   * A value that is not among `looks` is accepted and leaves every tile unchecked.
   */
  selected: string
  /**
   * Also called when the tile that is already chosen is pressed.
   */
  onChange: (look: Look) => void
  backgroundOf?: (look: Look) => string
  /** What is drawn on the tile. */
  children?: (look: Look) => ReactNode
}

/**
 * Sets the cell width as well as the group's `columns`: 100 / 5 makes each cell 20% of the row.
 */
const COLUMNS = 5

/** Tiles of which one is chosen: the icons, or the colours, that a pin can have. */
export function LookPicker<Look extends string>({
  label,
  looks,
  selected,
  onChange,
  backgroundOf = () => COLORS.NEUTRAL10,
  children,
}: LookPickerProps<Look>) {
  return (
    <View style={styles.picker}>
      <Text type="h5" accessibilityRole="header" aria-level={2}>
        {label}
      </Text>
      <RadioGroup label={label} columns={COLUMNS} style={styles.looks}>
        {looks.map((look, index) => {
          const isSelected = look === selected
          return (
            <View key={look} style={styles.cell}>
              <Touchable
                accessibilityRole="radio"
                accessibilityLabel={`${label} ${index + 1}`}
                accessibilityState={{ checked: isSelected }}
                onPress={() => onChange(look)}
                style={[styles.tile, { backgroundColor: backgroundOf(look) }]}
              >
                <View style={isSelected && styles.faint}>{children?.(look)}</View>
                {isSelected && (
                  <View style={styles.selected}>
                    <Icon name="check" size={normalize(24)} color={COLORS.NEUTRAL0} />
                  </View>
                )}
              </Touchable>
            </View>
          )
        })}
      </RadioGroup>
    </View>
  )
}

/** A tablet's dialog shows all of them without scrolling. */
const TILE_SIZE = normalize(DeviceScale.isTablet() ? 44 : 52)

/**
 * The cells fill the row exactly, so a gap between them would push the fifth onto the next line.
 */
const styles = StyleSheet.create({
  picker: { gap: SPACING.SPACING_8 },
  looks: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { alignItems: 'center', width: `${100 / COLUMNS}%`, paddingVertical: SPACING.SPACING_4 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: TILE_SIZE,
    height: TILE_SIZE,
    borderRadius: SPACING.SPACING_12,
  },
  /** The check mark lies over it. */
  faint: { opacity: 0.25 },
  selected: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SPACING.SPACING_12,
    backgroundColor: 'rgba(31, 41, 51, 0.2)',
  },
})
