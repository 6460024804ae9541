import { loadAsync } from 'expo-font'
import { FONT_FILES } from '@/core/assets/fontFiles'

/** Loads all fonts before the first screen, because text does not change its font afterwards. */
export const loadFonts = () => loadAsync(FONT_FILES)
