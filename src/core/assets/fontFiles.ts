/** The app's font files by family name. They must be loaded before any text is rendered. */
export const FONT_FILES = {
  'SourceSansPro-Regular': require('./fonts/SourceSansPro-Regular.ttf'),
  'SourceSansPro-SemiBold': require('./fonts/SourceSansPro-SemiBold.ttf'),
  'SourceSansPro-Black': require('./fonts/SourceSansPro-Black.ttf'),
  'taviro-icon': require('./fonts/taviro-icon.ttf'),
}
