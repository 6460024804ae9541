import type { ReactNode } from 'react'
import { LayoutMotion } from '@/components/LayoutMotion/LayoutMotion'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { DeviceScale } from '@/core/constants'
import { PhoneLayout } from './PhoneLayout'
import { TabletLayout } from './TabletLayout'
import { useDashboard } from './useDashboard'

interface DashboardScreenProps {
  /** What a tablet opens beside home. */
  panels: ReactNode
}

/** Home: what there is, what came in and went out, and the way to everything else. */
export function DashboardScreen({ panels }: DashboardScreenProps) {
  const state = useDashboard()

  return (
    <SafeAreaViewProvider insetsBottom>
      <LayoutMotion of={state.profileId}>
        {DeviceScale.isTablet() ? (
          <TabletLayout state={state} panels={panels} />
        ) : (
          <PhoneLayout state={state} />
        )}
      </LayoutMotion>
    </SafeAreaViewProvider>
  )
}
