import { View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'
import { CardButton } from '@/feature/Chat/card/CardButton'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { cardBox } from '@/feature/Chat/card/cardBox'
import { useLeaveChat } from '@/feature/Chat/card/useLeaveChat'

/** A jar runs low. */
export function LowBudgetWarningMemo({ message }: CardProps<'LOW_BUDGET_WARNING'>) {
  const { t } = useTranslate()
  const leaveChat = useLeaveChat()

  return (
    <View style={cardBox}>
      <Text type="body1">{message.payload?.transactionTitle}</Text>
      <CardButton
        label={t('jarsBudgetManagement.goToJarBudget')}
        onPress={() => leaveChat(() => navigate(MAIN_BOTTOM_TAB_ROUTE.JARS_BUDGETING_MANAGEMENT))}
      />
    </View>
  )
}
