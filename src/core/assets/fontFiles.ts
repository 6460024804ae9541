/** Every font file of the app by its family name, to be loaded before the first text is drawn. */
export const FONT_FILES = {
  'SourceSansPro-Regular': require('./fonts/SourceSansPro-Regular.ttf'),
  'SourceSansPro-SemiBold': require('./fonts/SourceSansPro-SemiBold.ttf'),
  'SourceSansPro-Black': require('./fonts/SourceSansPro-Black.ttf'),
  'taviro-icon': require('./fonts/taviro-icon.ttf'),
}
