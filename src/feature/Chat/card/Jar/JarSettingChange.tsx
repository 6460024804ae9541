import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { useTranslate } from '@/core/translation/useTranslate'
import type { CardMessage } from '@/core/types/chat'
import type { BudgetJar } from '@/core/types/jar'
import { CardButton } from '@/feature/Chat/card/CardButton'
import { cardBoxStyle } from '@/feature/Chat/card/cardBoxStyle'
import { EditMessageText } from '@/feature/Chat/card/Notice/EditMessageText'
import { useOpenScreenFromChat } from '@/feature/Chat/card/useOpenScreenFromChat'
import { BUBBLE_STYLE, MESSAGE } from '@/feature/Chat/list/messageSizes'
import { useLineCount } from '@/feature/Chat/list/useLineCount'
import { getJarsBeforeAndAfter } from './changedJars'
import { JarChangeRow } from './JarChangeRow'

type JarSetting = 'JARS_BUDGETING_MANAGEMENT' | 'INCOME_AUTO_SPLIT' | 'LOW_BUDGET_WARNING'

interface JarSettingChangeProps {
  message: CardMessage<'jarAmounts' | 'jarIncomeSplit' | 'jarWarnings'>
  /** The text after the member's name, such as "changed Income auto split". */
  sentence: string
  title: string
  children?: ReactNode
  /** Returns a jar's value of the changed setting. The jar is undefined if it was deleted. */
  getValue: (jar?: BudgetJar) => number
  formatValue: (value: number) => string
  /** Renders additional content at the end of a jar's row. */
  renderEnd?: (before: BudgetJar, after?: BudgetJar) => ReactNode
  /** The screen that the "Edit" button opens. */
  setting: JarSetting
}

/** Shows that a member has changed a setting of the jars (budgets), with the old and new values. */
export function JarSettingChange({
  message,
  sentence,
  title,
  children,
  getValue,
  formatValue,
  renderEnd,
  setting,
}: JarSettingChangeProps) {
  const { t } = useTranslate()
  const openFromChat = useOpenScreenFromChat()
  const { lines, onLayout } = useLineCount('body1')

  return (
    <View style={styles.card}>
      <View style={[styles.sentence, lines > 1 && { borderRadius: cardBoxStyle.borderRadius }]}>
        <View onLayout={onLayout}>
          <EditMessageText sender={message.senderInfo?.senderProfileName} sentence={sentence} />
        </View>
      </View>
      <View style={[cardBoxStyle, styles.table]}>
        <View>
          <Text type="h5">{title}</Text>
          {children}
        </View>
        <View>
          {getJarsBeforeAndAfter(message.payload).map(([before, after]) => (
            <JarChangeRow
              key={before._id}
              code={before.type}
              before={getValue(before)}
              after={getValue(after)}
              formatValue={formatValue}
            >
              {renderEnd?.(before, after)}
            </JarChangeRow>
          ))}
        </View>
        <CardButton
          label={t('button.edit')}
          onPress={() => openFromChat(() => navigate(setting, { isChat: true }))}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', gap: MESSAGE.CHAT_SPACING },
  sentence: { ...BUBBLE_STYLE, maxWidth: '100%', backgroundColor: COLORS.NEUTRAL0 },
  table: { gap: SPACING.SPACING_8 },
})
