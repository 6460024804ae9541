import { loadAsync } from 'expo-font'
import { FONT_FILES } from '@/core/assets/fontFiles'

const { 'SourceSansPro-Black': blackFont, ...otherFonts } = FONT_FILES

/**
 * Browsers download each font. Does not wait for the black one: only large totals use it, and they change to
 * it when it arrives.
 */
export async function loadFonts() {
  await loadAsync(otherFonts)
  loadAsync({ 'SourceSansPro-Black': blackFont }).catch(() => undefined)
}
