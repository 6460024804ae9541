import { loadAsync } from 'expo-font'
import { FONT_FILES } from '@/core/assets/fontFiles'

const { 'SourceSansPro-Black': blackFont, ...otherFonts } = FONT_FILES

/**
 * Loads the fonts before the first screen appears, except for the black font. Only large amounts use it, and
 * browsers update them when the font arrives.
 */
export async function loadFonts() {
  await loadAsync(otherFonts)
  loadAsync({ 'SourceSansPro-Black': blackFont }).catch(() => undefined)
}
