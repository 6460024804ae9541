import { TransactionCRUDProviderRef } from '@/components/overlays/references'
import { normalize, pxScale } from '@/core/constants/deviceScale'

/** The height on a tablet screen. Lower in a low window, so that the amount above stays visible. */
export const TABLET_KEYPAD_HEIGHT = Math.min(390, pxScale.hp(390))

/** The largest share of a phone's height in landscape, so that the edited amount stays visible above. */
export const MAX_KEYPAD_SHARE = 0.65

/** Returns the height of a keypad, which is lower in the transaction form on tablets. */
export const getKeypadHeight = (height: number, heightInForm: number) =>
  TransactionCRUDProviderRef.current?.isVisible ? normalize(heightInForm) : height
