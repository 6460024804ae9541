import { DashboardScreen } from '@/shell/screens'
import { MenuStackProvider } from '@/shell/stacks/MenuStackProvider'
import { ProfileStackProvider } from '@/shell/stacks/ProfileStackProvider'

/** Home, and what a tablet opens beside it: panels with other rooms' screens. */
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
