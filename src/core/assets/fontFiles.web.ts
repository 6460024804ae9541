/**
 * The same families as on phones, with the letters of our languages alone (`npm run web-fonts`): a first
 * visit waits for them.
 */
export const FONT_FILES = {
  'SourceSansPro-Regular': require('./fonts/TaviroSans-Regular.woff2'),
  'SourceSansPro-SemiBold': require('./fonts/TaviroSans-SemiBold.woff2'),
  'SourceSansPro-Black': require('./fonts/TaviroSans-Black.woff2'),
  'taviro-icon': require('./fonts/taviro-icon.woff2'),
}
