import type { ReactNode } from 'react'
import { LayoutAnimator } from '@/components/LayoutAnimator/LayoutAnimator'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { DeviceScale } from '@/core/constants'
import { PhoneDashboard } from './PhoneDashboard'
import { TabletDashboard } from './TabletDashboard'
import { useDashboard } from './useDashboard'

interface DashboardScreenProps {
  /** The menu and profile panels that open over the home screen on a tablet. */
  panels: ReactNode
}

/** Home screen with totals, shortcuts, and expenses and income by category. */
export function DashboardScreen({ panels }: DashboardScreenProps) {
  const state = useDashboard()

  return (
    <SafeAreaViewProvider insetsBottom>
      <LayoutAnimator trigger={state.profileId}>
        {DeviceScale.isTablet() ? (
          <TabletDashboard state={state} panels={panels} />
        ) : (
          <PhoneDashboard state={state} />
        )}
      </LayoutAnimator>
    </SafeAreaViewProvider>
  )
}
