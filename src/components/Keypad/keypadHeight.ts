import { TransactionCRUDProviderRef } from '@/components/overlays/references'
import { normalize, pxScale } from '@/core/constants/deviceScale'

/** The keypad is lower in a low window, so that the amount above it stays visible. */
export const TABLET_KEYPAD_HEIGHT = Math.min(390, pxScale.hp(390))

/** The maximum share of the screen's height. On a phone in landscape, it keeps the edited amount visible. */
export const MAX_KEYPAD_SHARE = 0.65

/** Returns the height of a keypad, which is lower in the transaction form on tablets. */
export const getKeypadHeight = (height: number, heightInForm: number) =>
  TransactionCRUDProviderRef.current?.isVisible ? normalize(heightInForm) : height
