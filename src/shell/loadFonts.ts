import { loadAsync } from 'expo-font'
import { FONT_FILES } from '@/core/assets/fontFiles'

/** Loads all fonts before the first screen appears. Texts that are already visible would keep the wrong font. */
export const loadFonts = () => loadAsync(FONT_FILES)
