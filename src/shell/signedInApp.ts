import {
  CurrencyStack,
  LanguageStack,
  ProfileStack,
  SyncTrialUserStack,
} from '@/shell/stacks/SetupStacks'
import { MainStack } from './MainStack'

// Everything that only signed-in users need. Browsers download it as a separate file, so that the sign-in
// screen appears sooner. Import this module only in `useSignedInApp`. Any other import would add it to the
// first download.

export { SignedInOverlays } from './SignedInOverlays'

export const SIGNED_IN_STACKS = {
  synchronization: SyncTrialUserStack,
  main: MainStack,
  language: LanguageStack,
  profile: ProfileStack,
  currency: CurrencyStack,
}
