import type { StackHeaderProps } from '@react-navigation/stack'
import { AppHeader } from '@/components/AppHeader/AppHeader'

/** Returns a function that renders the header of a screen. Pass it to a navigator as the `header` option. */
export const createHeaderRenderer = (backgroundColor: string) => (props: StackHeaderProps) => (
  <AppHeader
    route={props.route}
    previousRouteName={props.back?.title}
    progress={props.progress}
    backgroundColor={backgroundColor}
  />
)
