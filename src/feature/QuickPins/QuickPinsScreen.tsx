import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { QuickPinsEditor } from './widget/QuickPinsEditor'

/** The editor of the quick pins on a phone. */
export const QuickPinsScreen = () => (
  <SafeAreaViewProvider insetsBottom>
    <QuickPinsEditor />
  </SafeAreaViewProvider>
)
