import { TransactionCRUDProviderRef } from '@/components/overlays/references'
import { normalize, pxScale } from '@/core/constants/deviceScale'

/** On the screens of tablets. It is less in a low window, so that the amount above stays in sight. */
export const TABLET_KEYPAD_HEIGHT = Math.min(390, pxScale.hp(390))

/** The most that it takes of a phone that lies on its side: what is typed stays in sight above. */
export const KEYPAD_SHARE = 0.65

/** In the transaction form of tablets, which is a card and not a whole screen, a keypad is lower. */
export const keypadHeight = (height: number, heightInForm: number) =>
  TransactionCRUDProviderRef.current?.isVisible ? normalize(heightInForm) : height
