/** Falls back to the system font for characters that the font subsets do not include. */
export const FONT_FAMILIES = {
  REGULAR: 'SourceSansPro-Regular, System',
  SEMI_BOLD: 'SourceSansPro-SemiBold, System',
  BLACK: 'SourceSansPro-Black, System',
}
