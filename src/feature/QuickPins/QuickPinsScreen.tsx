import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { QuickPinsEditor } from './widget/QuickPinsEditor'

/** Screen that edits the home screen's shortcuts on a phone. */
export const QuickPinsScreen = () => (
  <SafeAreaViewProvider insetsBottom>
    <QuickPinsEditor />
  </SafeAreaViewProvider>
)
