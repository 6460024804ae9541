/**
 * Subsets of the fonts with only the characters of the supported languages (`npm run web-fonts`). The
 * first visit has to download them before it can render text.
 */
export const FONT_FILES = {
  'SourceSansPro-Regular': require('./fonts/TaviroSans-Regular.woff2'),
  'SourceSansPro-SemiBold': require('./fonts/TaviroSans-SemiBold.woff2'),
  'SourceSansPro-Black': require('./fonts/TaviroSans-Black.woff2'),
  'taviro-icon': require('./fonts/taviro-icon.woff2'),
}
