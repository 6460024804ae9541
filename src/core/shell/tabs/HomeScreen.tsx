import { DashboardScreen } from '@/core/shell/screens'
import { MenuStackProvider } from '@/core/shell/stacks/MenuStackProvider'
import { ProfileStackProvider } from '@/core/shell/stacks/ProfileStackProvider'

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
