import DeviceScale from '@/core/constants/deviceScale'
import { QuickPins } from '@/feature/QuickPins/QuickPins'
import { QuickPinsProvider } from '@/feature/QuickPins/QuickPinsProvider'
import { useHomeQuickPins } from '@/feature/QuickPins/useHomeQuickPins'

/** The quick pins, and on a tablet the place where they are chosen. */
export const Shortcuts = () => (
  <>
    <QuickPins {...useHomeQuickPins()} />
    {DeviceScale.isTablet() && <QuickPinsProvider />}
  </>
)
