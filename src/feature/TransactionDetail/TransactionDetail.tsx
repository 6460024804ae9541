/*
 * Shows one transaction below a title bar that suits the device. `useTransactionDetail` supplies
 * the data, the loading state and the handlers, and this component turns them into one of several
 * views. A loaded transaction takes precedence over a failure, so the error and "not found" views
 * appear only when there is nothing to show and loading has ended. The tablet header and the phone
 * toolbar share the same pin props.
 */
import { StyleSheet, View } from 'react-native'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { COLORS, DeviceScale, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { ToolBar } from '@/feature/shared/ToolBar/ToolBar'
import { TOOLBAR_BUTTON_SIZE } from '@/feature/shared/ToolBar/toolbarButtonStyle'
import { DetailSections } from '@/feature/TransactionDetail/widget/DetailSections'
import { DetailSkeleton } from '@/feature/TransactionDetail/widget/DetailSkeleton'
import { TransactionNotFound } from '@/feature/TransactionDetail/widget/TransactionNotFound'
import { useTransactionDetail } from './useTransactionDetail'
import { Header } from './widget/Header'

interface TransactionDetailProps {
  /**
   * The transaction selected in a tablet's list. By default, the transaction in the route's params.
   */
  transactionId?: string
}

/** Shows a transaction, its details and its history. */
export function TransactionDetail({ transactionId }: TransactionDetailProps) {
  const { t } = useTranslate()
  // Without an id, the hook falls back to the route's params.
  const detail = useTransactionDetail(transactionId)
  const { transactionDetail: transaction, loading, hasFailed } = detail
  // An empty `pinPageId` means that the transaction isn't pinned.
  const isPinned = detail.pinPageId !== ''
  // An existing pin can be removed even if the transaction didn't load, but a new one needs a
  // loaded transaction. With an empty id and no transaction this is false, and the phone's title
  // gets a margin instead.
  const hasPin = isPinned || transaction !== undefined
  const pinProps = {
    pinStatus: { available: !isPinned, hasPinned: isPinned, hasPin },
    onPressPin: detail.onPressPin,
    onUnPin: detail.onPressUnPin,
  }

  // `DetailSections` is keyed by the transaction's id, so selecting another one in a tablet's list
  // mounts it afresh and no local state carries over.
  return (
    <SafeAreaViewProvider insetsTop={isTablet}>
      {isTablet ? (
        <Header
          {...pinProps}
          isBesideList={transactionId !== undefined}
          isShowLeftIcon={detail.isShowLeftIcon}
          onPressLeft={detail.goToBack}
        />
      ) : (
        <ToolBar
          {...pinProps}
          label={t('transactionDetail.label')}
          leftIcon={detail.isChat ? 'close' : 'arrow_left'}
          onPressClose={detail.goToBack}
          leftBtnAndTitleWrapperStyle={styles.fill}
          labelTextStyle={[styles.title, !hasPin && styles.besideNothing]}
        />
      )}
      <View style={styles.container}>
        {transaction && (
          <DetailSections key={transaction._id} transaction={transaction} detail={detail} />
        )}
        {!transaction && !loading && hasFailed && <LoadFailure onRetry={detail.onRetry} />}
        {!transaction && !loading && !hasFailed && <TransactionNotFound />}
        {loading && <DetailSkeleton />}
      </View>
    </SafeAreaViewProvider>
  )
}

/**
 * Read once when the module loads. The component uses it only while rendering, which happens
 * later, so its place below the component is harmless.
 */
const isTablet = DeviceScale.isTablet()

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  fill: { flex: 1 },
  title: { flex: 1, textAlign: 'center' },
  // Keeps the title centred while there is no pin button.
  besideNothing: { marginRight: TOOLBAR_BUTTON_SIZE + SPACING.SPACING_8 },
})
