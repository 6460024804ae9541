import type { StackHeaderProps } from '@react-navigation/stack'
import { AppHeader } from '@/components/AppHeader/AppHeader'

/** The header of a whole stack: `AppHeader` on the stack's own colour. */
export const appHeader = (backgroundColor: string) => (props: StackHeaderProps) => (
  <AppHeader
    route={props.route}
    previousRouteName={props.back?.title}
    progress={props.progress}
    backgroundColor={backgroundColor}
  />
)
