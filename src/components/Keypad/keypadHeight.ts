import { TransactionCRUDProviderRef } from '@/components/overlays/references'
import { normalize, pxScale } from '@/core/constants/deviceScale'

/** In a low window, the keypad becomes smaller, so that the amount above it stays visible. */
export const TABLET_KEYPAD_HEIGHT = Math.min(390, pxScale.hp(390))

/**
 * A keypad covers at most this fraction of the screen's height. On a phone in landscape, this keeps the
 * amount visible.
 */
export const MAX_KEYPAD_SHARE = 0.65

/** Returns the height of a keypad. On tablets, the keypad inside the transaction form has its own height. */
export const getKeypadHeight = (height: number, heightInTabletForm: number) =>
  TransactionCRUDProviderRef.current?.isVisible ? normalize(heightInTabletForm) : height
