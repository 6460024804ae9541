import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { QuickPinsEditor } from './widget/QuickPinsEditor'

/** A phone chooses the quick pins on a screen of its own. */
export const QuickPinsScreen = () => (
  <SafeAreaViewProvider insetsBottom>
    <QuickPinsEditor />
  </SafeAreaViewProvider>
)
