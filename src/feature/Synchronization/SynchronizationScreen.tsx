/*
 * Displays the progress of the transfer, which useSynchronization starts by itself when the screen
 * opens. Its status selects one of three views: a running message, a success message with a
 * countdown on the button, or a failure. Leaving for the sign-in goes through the same goToLogin
 * in each case, whether from the success button, the header of a phone or the failure view of a
 * tablet.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { Header } from '@/components/BottomSheetProvider/Header'
import { Button } from '@/components/Button/Button'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { StatusMessage } from '@/components/StatusMessage/StatusMessage'
import { Text } from '@/components/Text/Text'
import { DeviceScale, SPACING } from '@/core/constants'
import { goBack } from '@/core/navigation/navigationRef'
import { useTranslate } from '@/core/translation/useTranslate'
import { useSynchronization } from './useSynchronization'

/**
 * Read once when the module loads. It decides both whether the header exists and where the button
 * to the sign-in goes, so the two cannot disagree.
 */
const isTablet = DeviceScale.isTablet()

/** Transfers a guest's records on this device to an account. */
export function SynchronizationScreen() {
  const { t } = useTranslate()
  // The arrow is omitted if no screen lies beneath. It stays visible during a transfer, when the
  // hook ignores the press.
  const canGoBack = useNavigation().canGoBack()
  // On failure, trialUserSynced chooses between a notice and a retry. If it is true, no guest
  // profile was found, and trying again would find none either.
  const {
    synchronizationStatus,
    trialUserSynced,
    remainTimeGoToLogin,
    handleSyncTrialUser,
    goToLogin,
  } = useSynchronization()
  // Also controls the header's close button, so a phone offers this way to the sign-in only after
  // a failure.
  const hasFailed = synchronizationStatus === 'SYNCHRONIZATION_FAILED'

  return (
    <SafeAreaViewProvider insetsTop={!isTablet}>
      {!isTablet && (
        <Header
          label={
            <Text type="h4" centered numberOfLines={1} accessibilityRole="header">
              {t('authen.synchronization.title')}
            </Text>
          }
          leftButton={canGoBack ? 'arrow_left' : undefined}
          onPressLeftButton={goBack}
          rightButton={hasFailed ? 'close' : undefined}
          onPressRightButton={goToLogin}
        />
      )}
      {synchronizationStatus === 'SYNCHRONIZING' && (
        <StatusMessage status="running" title={t('authen.synchronization.waiting')} />
      )}
      {synchronizationStatus === 'SYNCHRONIZATION_SUCCESS' && (
        <StatusMessage status="done" title={t('authen.synchronization.success')}>
          <Button
            label={t('authen.synchronization.goToLogin', { remainTime: remainTimeGoToLogin })}
            onPress={goToLogin}
          />
        </StatusMessage>
      )}
      {hasFailed && (
        <StatusMessage status="failed" title={t('authen.synchronization.failed')}>
          {trialUserSynced ? (
            <Text type="body1" danger centered style={styles.notice}>
              {t('toast.trialUserSynced')}
            </Text>
          ) : (
            <Button label={t('tryAgain')} onPress={handleSyncTrialUser} />
          )}
          {/* On a phone, the header has this button. */}
          {isTablet && (
            <Button
              secondary={!trialUserSynced}
              label={t('authentication.verifyStatus.goToLogin')}
              onPress={goToLogin}
            />
          )}
        </StatusMessage>
      )}
    </SafeAreaViewProvider>
  )
}

const styles = StyleSheet.create({ notice: { marginBottom: SPACING.SPACING_8 } })
