import { loadAsync } from 'expo-font'
import { FONT_FILES } from '@/core/assets/fontFiles'

/** The files lie in the app. A text keeps the letters that it was first drawn with: all come first. */
export const loadFonts = () => loadAsync(FONT_FILES)
