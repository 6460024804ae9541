import { loadAsync } from 'expo-font'
import { FONT_FILES } from '@/core/assets/fontFiles'

const { 'SourceSansPro-Black': black, ...letters } = FONT_FILES

/**
 * A browser has to fetch each font. Only large totals are written in the black one, and take it on
 * whenever it comes: nobody waits for it.
 */
export async function loadFonts() {
  await loadAsync(letters)
  loadAsync({ 'SourceSansPro-Black': black }).catch(() => undefined)
}
