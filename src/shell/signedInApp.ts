import {
  CurrencyStack,
  LanguageStack,
  ProfileStack,
  SyncTrialUserStack,
} from '@/shell/stacks/SetupStacks'
import { MainStack } from './MainStack'

// Everything behind the sign-in. A browser gets it as one file of its own, fetched by `useSignedInApp`
// while the sign-in can already be used. Nothing else imports from here, or all of it comes first.

export { SignedInOverlays } from './SignedInOverlays'

export const SIGNED_IN_STACKS = {
  synchronization: SyncTrialUserStack,
  main: MainStack,
  language: LanguageStack,
  profile: ProfileStack,
  currency: CurrencyStack,
}
