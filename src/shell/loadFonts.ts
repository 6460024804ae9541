import { loadAsync } from 'expo-font'
import { FONT_FILES } from '@/core/assets/fontFiles'

/** Loads all fonts before the first screen, because text that is already rendered does not change its font. */
export const loadFonts = () => loadAsync(FONT_FILES)
