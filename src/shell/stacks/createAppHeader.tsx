import type { StackHeaderProps } from '@react-navigation/stack'
import { AppHeader } from '@/components/AppHeader/AppHeader'

/** Returns the `header` option for a stack, with the background colour of its headers. */
export const createAppHeader = (backgroundColor: string) => (props: StackHeaderProps) => (
  <AppHeader
    route={props.route}
    previousRouteName={props.back?.title}
    progress={props.progress}
    backgroundColor={backgroundColor}
  />
)
