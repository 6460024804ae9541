/*
 * Joins the font families with text sizes that `normalize` converts from design values once, when
 * the module loads.
 */
import { normalize } from './deviceScale'
import { FONT_FAMILIES } from './fontFamilies'

/**
 * `as const` keeps the entries read-only for the compiler.
 */
export const FONTS = {
  FAMILY: FONT_FAMILIES,
  SIZE: {
    h0: normalize(34),
    h1: normalize(31),
    h2: normalize(25),
    h3: normalize(20),
    h4: normalize(18),
    h5: normalize(16),
    h6: normalize(14),
    subhead: normalize(12),
    small: normalize(10),
    body0: normalize(20),
    body1: normalize(18),
    body2: normalize(16),
    body3: normalize(14),
    link: normalize(16),
    caption: normalize(12),
    label: normalize(12),
  },
} as const
