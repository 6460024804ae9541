import { TransactionCRUDProviderRef } from '@/components/overlays/references'
import { normalize } from '@/core/constants/deviceScale'

/** In the transaction form of tablets, which is a card and not a whole screen, a keypad is lower. */
export const keypadHeight = (height: number, heightInForm: number) =>
  TransactionCRUDProviderRef.current?.isVisible ? normalize(heightInForm) : height
