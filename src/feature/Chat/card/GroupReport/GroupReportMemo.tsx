/*
 * Draws a heading, the report with its members and a button that opens the report screen. The
 * values and press handlers come from the hook, which derives them from the message, so this
 * component only lays them out. A press on the total or on a member opens the transaction history,
 * while the button opens the whole report.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { CardHeading } from '@/feature/Chat/card/CardHeading'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { MESSAGE } from '@/feature/Chat/list/messageSizes'
import { GroupReport } from '@/feature/shared/GroupReport/GroupReport'
import { useGroupReportCard } from './useGroupReportCard'

/** Shows a total of a group, such as all debts, and each member's share of it. */
export function GroupReportMemo(props: CardProps<'groupReport'>) {
  const { t } = useTranslate()
  // The period label is undefined for debts and receivables, whose name appears in the heading
  // instead.
  const report = useGroupReportCard(props)

  return (
    <View>
      <CardHeading isJoined text={report.heading} />
      <View style={styles.card}>
        <GroupReport
          isInChat
          type={report.type}
          total={report.total}
          periodLabelText={report.periodLabelText}
          onPressTotal={report.goToTransactionHistoryTotalReport}
          onPressMember={report.gotoTransactionHistoryMemberReport}
        />
        <Button
          type="secondary"
          textType="h6"
          label={t('button.goToReportScreen')}
          onPress={report.goToGroupReportFromChat}
          style={styles.button}
        />
      </View>
    </View>
  )
}

/**
 * Only the bottom corners are rounded, and the hidden overflow clips the report and the button to
 * them.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    marginTop: MESSAGE.ELEMENT_SPACING,
    borderBottomLeftRadius: MESSAGE.BORDER_RADIUS_TRANSACTION,
    borderBottomRightRadius: MESSAGE.BORDER_RADIUS_TRANSACTION,
    backgroundColor: COLORS.NEUTRAL0,
  },
  button: { margin: SPACING.SPACING_12 },
})
