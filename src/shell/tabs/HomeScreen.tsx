import { DashboardScreen } from '@/shell/screens'
import { MenuStackProvider } from '@/shell/stacks/MenuStackProvider'
import { ProfileStackProvider } from '@/shell/stacks/ProfileStackProvider'

/** The home screen with the panels that tablets open beside it. */
export const HomeScreen = () => (
  <DashboardScreen
    panels={
      <>
        <MenuStackProvider />
        <ProfileStackProvider />
      </>
    }
  />
)
