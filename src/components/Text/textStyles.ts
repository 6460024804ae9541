/*
 * Defines the styles that `Text` layers: `createPreset` builds the typography presets, and `flags`
 * holds the overrides for its boolean props. `Text` applies the preset first, then `common`, then
 * the flags that are set, then the caller's `style`. A later style wins wherever two set the same
 * property.
 */
import { Platform, StyleSheet } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'
import { FONTS } from '@/core/constants/fonts'

const { FAMILY, SIZE } = FONTS

/**
 * Takes an unscaled line height, such as 48 for `h0`, and scales it here. The font size is used
 * exactly as `SIZE` supplies it.
 */
const createPreset = (fontFamily: string, fontSize: number, lineHeight: number) => ({
  fontFamily,
  fontSize,
  lineHeight: normalize(lineHeight),
})

/** The typography types of the app. */
export const presets = StyleSheet.create({
  h0: createPreset(FAMILY.SEMI_BOLD, SIZE.h0, 48),
  h1: createPreset(FAMILY.SEMI_BOLD, SIZE.h1, 40),
  h2: createPreset(FAMILY.SEMI_BOLD, SIZE.h2, 32),
  h3: createPreset(FAMILY.SEMI_BOLD, SIZE.h3, 28),
  h4: createPreset(FAMILY.SEMI_BOLD, SIZE.h4, 25),
  h5: createPreset(FAMILY.SEMI_BOLD, SIZE.h5, 24),
  h6: createPreset(FAMILY.SEMI_BOLD, SIZE.h6, 20),
  subhead: createPreset(FAMILY.SEMI_BOLD, SIZE.subhead, 16),
  small: createPreset(FAMILY.REGULAR, SIZE.small, 12),
  caption: createPreset(FAMILY.REGULAR, SIZE.caption, 16),
  body0: createPreset(FAMILY.REGULAR, SIZE.body0, 28),
  body1: createPreset(FAMILY.REGULAR, SIZE.body1, 25),
  body2: createPreset(FAMILY.REGULAR, SIZE.body2, 24),
  body3: createPreset(FAMILY.REGULAR, SIZE.body3, 20),
  label: { ...createPreset(FAMILY.REGULAR, SIZE.caption, 16), textTransform: 'uppercase' },
  link: { ...createPreset(FAMILY.REGULAR, SIZE.link, 24), textDecorationLine: 'underline' },
  currency: { ...createPreset(FAMILY.REGULAR, SIZE.caption, 16), textDecorationLine: 'underline' },
})

export type TextType = keyof typeof presets

/**
 * The order in `Text` settles conflicts, not the order here: with `gray` and `danger` both set,
 * the text gets `DANGER50`. `lineThrough` replaces the underline of `link` and `currency`, because
 * both set `textDecorationLine`.
 */
export const flags = StyleSheet.create({
  common: { color: COLORS.NEUTRAL100 },
  light: { color: COLORS.NEUTRAL0 },
  gray: { color: COLORS.NEUTRAL40 },
  primary: { color: COLORS.PRIMARY80 },
  bold: { fontFamily: FAMILY.SEMI_BOLD },
  uppercase: { textTransform: 'uppercase' },
  centered: { textAlign: 'center', ...Platform.select({ web: { textWrap: 'balance' } }) },
  // Adds padding, because browsers ignore the ellipsis when they centre a shortened line. It would extend
  // beyond the text.
  shortened: { ...Platform.select({ web: { paddingHorizontal: normalize(8) } }) },
  disable: { color: COLORS.NEUTRAL40 },
  danger: { color: COLORS.DANGER50 },
  lineThrough: { textDecorationLine: 'line-through' },
})
