import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native'
import { type ReactNode, useEffect, useEffectEvent } from 'react'

interface TabVisitProps {
  /** What the tab's params are to be after a visit; the others keep their values. */
  paramsAfterwards?: object
  children: ReactNode
}

/**
 * Takes a tab's screen away when another tab is chosen, so that each visit starts afresh with current
 * data. A screen that opens above the tabs leaves the one beneath it as it is.
 */
export function TabVisit({ paramsAfterwards, children }: TabVisitProps) {
  const navigation = useNavigation()
  const { key } = useRoute()
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.key === key)

  const endVisit = useEffectEvent(() => {
    if (paramsAfterwards) navigation.setParams(paramsAfterwards)
  })
  useEffect(() => {
    if (!isChosen) endVisit()
  }, [isChosen])

  return <>{isChosen && children}</>
}
