/**
 * Smaller fonts for browsers, created by `npm run web-fonts`. They contain only the characters of the
 * supported languages, because new visitors see no text until the fonts are downloaded.
 */
export const FONT_FILES = {
  'SourceSansPro-Regular': require('./fonts/TaviroSans-Regular.woff2'),
  'SourceSansPro-SemiBold': require('./fonts/TaviroSans-SemiBold.woff2'),
  'SourceSansPro-Black': require('./fonts/TaviroSans-Black.woff2'),
  'taviro-icon': require('./fonts/taviro-icon.woff2'),
}
