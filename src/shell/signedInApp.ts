import {
  CurrencyStack,
  LanguageStack,
  ProfileStack,
  SyncTrialUserStack,
} from '@/shell/stacks/SetupStacks'
import { MainStack } from './MainStack'

// The part of the app that only signed-in users need. Browsers download it as a separate file while the sign-in
// screen is already usable. Only `useSignedInApp` may import this module: any other import would add this part to
// the first download.

export { SignedInOverlays } from './SignedInOverlays'

export const SIGNED_IN_STACKS = {
  synchronization: SyncTrialUserStack,
  main: MainStack,
  language: LanguageStack,
  profile: ProfileStack,
  currency: CurrencyStack,
}
