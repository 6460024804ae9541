/**
 * Font family names by weight, each without a fallback font.
 */
export const FONT_FAMILIES = {
  REGULAR: 'SourceSansPro-Regular',
  SEMI_BOLD: 'SourceSansPro-SemiBold',
  BLACK: 'SourceSansPro-Black',
}
