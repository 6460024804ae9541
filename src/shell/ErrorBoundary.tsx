/*
 * Replaces the component tree below it with an error notice when rendering fails, and reports the
 * error. React first derives the failed state, then calls `componentDidCatch` for the side
 * effects. Errors in event handlers and asynchronous code do not reach it.
 */
import { Component, type ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { COLORS, RESOURCES, SCALEWIDTH, SPACING } from '@/core/constants'
import { reportCrash } from '@/core/platform/errorReporting'
import { hideSplashScreen } from '@/core/platform/splashScreen'
import { useTranslate } from '@/core/translation/useTranslate'
import { LoggerService } from '@/core/utils/logger'

interface ErrorBoundaryProps {
  children: ReactNode
}

/** Shows an error message and a retry button if a component throws an error or the database cannot be opened. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  /**
   * Runs during rendering, so it must stay free of side effects. Logging and reporting belong in
   * `componentDidCatch`.
   */
  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(error: unknown) {
    LoggerService({ funcName: 'ErrorBoundary', text: error })
    reportCrash(error)
    // Hides the splash screen, which would otherwise cover the error message.
    hideSplashScreen()
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children
    // Retrying mounts the children anew, with their component state reset. If they throw again,
    // the notice returns.
    return <ErrorNotice onRetry={() => this.setState({ hasFailed: false })} />
  }
}

/**
 * A separate function component, because a class cannot call `useTranslate`. It replaces the
 * providers inside the boundary as well, so it must not depend on them.
 */
function ErrorNotice({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslate()
  return (
    <View style={styles.container}>
      <Image source={RESOURCES.ICON.EMPTY_BOX} resizeMode="contain" style={styles.picture} />
      <Text type="body1" centered>
        {t('toast.internal')}
      </Text>
      <Button label={t('tryAgain')} style={styles.button} onPress={onRetry} />
    </View>
  )
}

const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_24,
    padding: SPACING.SPACING_24,
    backgroundColor: COLORS.NEUTRAL0,
  },
  picture: { width: SCALEWIDTH(40), height: SCALEWIDTH(40) },
  button: { paddingHorizontal: SPACING.SPACING_32 },
})
