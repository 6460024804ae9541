import { loadAsync } from 'expo-font'
import { FONT_FILES } from '@/core/assets/fontFiles'

const { 'SourceSansPro-Black': blackFont, ...otherFonts } = FONT_FILES

/**
 * Does not wait for the black font, because browsers have to download each font. Only large totals use it, and
 * they change to it when it has loaded.
 */
export async function loadFonts() {
  await loadAsync(otherFonts)
  loadAsync({ 'SourceSansPro-Black': blackFont }).catch(() => undefined)
}
