/*
 * Shows options as a wrapping grid of square tiles that act as radio buttons. The component is
 * controlled: a press goes to `onChange`, and the parent answers by rendering again with another
 * `selected`. The chosen tile keeps its own background and content, with the content faded and a
 * tinted layer with a check mark laid over it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, normalize, SPACING } from '@/core/constants'

interface TilePickerProps<Option extends string> {
  label: string
  /**
   * Each option doubles as a React key, so duplicates are not allowed. Screen readers hear a
   * tile's position, not its value, so reordering the options changes the spoken names.
   */
  options: readonly Option[]
  /**
   * Typed as a plain string, so it can hold a value outside `options`; no tile is checked then.
   */
  selected: string
  onChange: (option: Option) => void
  /**
   * Without this function the tiles share the `NEUTRAL10` background.
   */
  getBackgroundColor?: (option: Option) => string
  /** Renders the content of a tile. */
  children?: (option: Option) => ReactNode
}

/**
 * The cell width and the `columns` of the radio group both depend on this number and have to
 * agree; with 5, a cell is 20% wide.
 */
const COLUMNS = 5

/** Selects one of several tiles, such as the icon or the colour of a pin. */
export function TilePicker<Option extends string>({
  label,
  options,
  selected,
  onChange,
  getBackgroundColor = () => COLORS.NEUTRAL10,
  children,
}: TilePickerProps<Option>) {
  return (
    <View style={styles.picker}>
      <Text type="h5" accessibilityRole="header" aria-level={2}>
        {label}
      </Text>
      <RadioGroup label={label} columns={COLUMNS} style={styles.tiles}>
        {options.map((option, index) => {
          const isSelected = option === selected
          return (
            <View key={option} style={styles.cell}>
              <Touchable
                accessibilityRole="radio"
                accessibilityLabel={`${label} ${index + 1}`}
                accessibilityState={{ checked: isSelected }}
                onPress={() => onChange(option)}
                style={[styles.tile, { backgroundColor: getBackgroundColor(option) }]}
              >
                <View style={isSelected && styles.faint}>{children?.(option)}</View>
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

/** Small enough to show all tiles in a tablet's dialog without scrolling. */
const TILE_SIZE = normalize(DeviceScale.isTablet() ? 44 : 52)

/**
 * Space between tiles comes from cells being wider than `TILE_SIZE`. `absoluteFill` stretches the
 * check mark's layer over the whole tile, which is why it repeats the tile's corner radius.
 */
const styles = StyleSheet.create({
  picker: { gap: SPACING.SPACING_8 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { alignItems: 'center', width: `${100 / COLUMNS}%`, paddingVertical: SPACING.SPACING_4 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: TILE_SIZE,
    height: TILE_SIZE,
    borderRadius: SPACING.SPACING_12,
  },
  /** Makes the selected tile's content pale, so that the check mark on top stands out. */
  faint: { opacity: 0.25 },
  selected: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SPACING.SPACING_12,
    backgroundColor: 'rgba(31, 41, 51, 0.2)',
  },
})
