/*
 * Renders a card with the title of the transaction and a button that opens the jar budgets. The
 * press hands the jump to `openFromChat` as a callback instead of navigating by itself, so leaving
 * the chat and opening the screen stay in one place. Without a payload the title is blank, but the
 * button still works.
 */
import { View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { navigate } from '@/core/navigation/navigationRef'
import { useTranslate } from '@/core/translation/useTranslate'
import { CardButton } from '@/feature/Chat/card/CardButton'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { cardBoxStyle } from '@/feature/Chat/card/cardBoxStyle'
import { useOpenScreenFromChat } from '@/feature/Chat/card/useOpenScreenFromChat'

/** Warns the user that the budget of a jar is low. */
export function LowBudgetWarningMemo({ message }: CardProps<'lowBudgetWarning'>) {
  const { t } = useTranslate()
  const openFromChat = useOpenScreenFromChat()

  return (
    <View style={cardBoxStyle}>
      <Text type="body1">{message.payload?.transactionTitle}</Text>
      <CardButton
        label={t('jarsBudgetManagement.goToJarBudget')}
        onPress={() => openFromChat(() => navigate('JARS_BUDGETING_MANAGEMENT', { isChat: true }))}
      />
    </View>
  )
}
