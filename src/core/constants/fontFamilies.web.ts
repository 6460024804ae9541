/** Letters that a browser's small fonts lack are written in the system's own face. */
export const FONT_FAMILIES = {
  REGULAR: 'SourceSansPro-Regular, System',
  SEMI_BOLD: 'SourceSansPro-SemiBold, System',
  BLACK: 'SourceSansPro-Black, System',
}
