import { useFonts } from 'expo-font'

/** False until text and icons can be drawn in their own faces. A face that fails is done without. */
export function useAppFonts() {
  const [isLoaded, failure] = useFonts({
    'SourceSansPro-Regular': require('@/core/assets/fonts/SourceSansPro-Regular.ttf'),
    'SourceSansPro-SemiBold': require('@/core/assets/fonts/SourceSansPro-SemiBold.ttf'),
    'SourceSansPro-Black': require('@/core/assets/fonts/SourceSansPro-Black.ttf'),
    'taviro-icon': require('@/core/assets/fonts/taviro-icon.ttf'),
  })
  return isLoaded || failure !== null
}
