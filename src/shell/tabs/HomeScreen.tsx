import { DashboardScreen } from '@/shell/screens'
import { MenuStackProvider } from '@/shell/stacks/MenuStackProvider'
import { ProfileStackProvider } from '@/shell/stacks/ProfileStackProvider'

/** The home screen. On tablets, it also shows the menu and the profile settings in panels. */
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
