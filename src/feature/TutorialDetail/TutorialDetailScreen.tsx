/*
 * Draws a tool bar above one of three states: a failure with a retry, a skeleton, or the pages of
 * the tutorial. The hook supplies the data and the handlers, and its whole result is spread into
 * `Steps`, which picks the state.
 */
import { StyleSheet } from 'react-native'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { CONTAINER_SIZE, DeviceScale } from '@/core/constants'
import { ToolBar } from '@/feature/shared/ToolBar/ToolBar'
import { useTutorialDetail } from './useTutorialDetail'
import { SwipeMemo } from './widget/SwipeMemo'

/** Shows the tutorial of a feature, with one page for each step. */
export function TutorialDetailScreen() {
  const tutorial = useTutorialDetail()
  // The hook fills in a default when the route has no pin id, so any other id marks the tutorial
  // as pinned.
  const isPinned = tutorial.pinPageId !== ''

  return (
    <SafeAreaViewProvider insetsBottom>
      <ToolBar
        label={tutorial.featureName}
        labelTextStyle={styles.title}
        leftIcon="arrow_left"
        onPressClose={tutorial.onPressClose}
        pinStatus={{ available: !isPinned, hasPinned: isPinned, hasPin: true }}
        onPressPin={tutorial.onPressPin}
        onUnPin={tutorial.onPressUnPin}
        style={DeviceScale.isTablet() && styles.indented}
      />
      <Steps {...tutorial} />
    </SafeAreaViewProvider>
  )
}

function Steps({ tutorialDetail, hasFailed, onRetry }: ReturnType<typeof useTutorialDetail>) {
  // Must come before the check for data: a failed load has no data either, and the skeleton would
  // hide the retry.
  if (hasFailed) return <LoadFailure onRetry={onRetry} />
  if (!tutorialDetail) return <Skeleton.TutorialDetail />
  return <SwipeMemo data={tutorialDetail.tutorials} />
}

const styles = StyleSheet.create({
  title: { flex: 1, textAlign: 'center' },
  indented: { paddingHorizontal: CONTAINER_SIZE.DASH_BOARD_PADDING },
})
