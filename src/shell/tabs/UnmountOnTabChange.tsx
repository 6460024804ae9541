import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native'
import { type ReactNode, useEffect, useEffectEvent } from 'react'

interface UnmountOnTabChangeProps {
  /** When the user leaves the tab, these values replace its params. Other params keep their values. */
  paramsAfterVisit?: object
  children: ReactNode
}

/**
 * Unmounts the screen of a tab when the user selects another tab, so that each visit starts with current
 * data. The screen stays mounted while another screen covers the tabs.
 */
export function UnmountOnTabChange({ paramsAfterVisit, children }: UnmountOnTabChangeProps) {
  const navigation = useNavigation()
  const { key } = useRoute()
  const isSelected = useNavigationState(({ routes, index }) => routes[index]?.key === key)

  const resetParams = useEffectEvent(() => {
    if (paramsAfterVisit) navigation.setParams(paramsAfterVisit)
  })
  useEffect(() => {
    if (!isSelected) resetParams()
  }, [isSelected])

  return <>{isSelected && children}</>
}
