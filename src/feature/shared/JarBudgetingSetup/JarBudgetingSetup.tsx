import { StyleSheet, View } from 'react-native'
import { KeypadPage } from '@/components/KeypadPage/KeypadPage'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { COLUMN } from '@/core/constants/columns'
import { SPACING } from '@/core/constants/deviceScale'
import type { SplitTotalError } from '@/core/money/jarSplit'
import type { JarShare } from '@/core/types/transaction'
import { JarBudgetingCardLayout } from './JarBudgetingCardLayout'
import { JarBudgetingControl } from './JarBudgetingControl'
import { JarBudgetingTableLayout } from './JarBudgetingTableLayout'
import { SplitTotal } from './SplitTotal'
import { useJarBudgeting } from './useJarBudgeting'
import { useJarKeypad } from './useJarKeypad'

export interface JarBudgetingSetupProps {
  /** The income, as a number or as text with "." before its decimals. */
  amount: number | string
  currencyCode: string
  /** The step is the one that is shown. Each time it comes up, it starts from what the server proposes. */
  isLoadBudget: boolean
  /** Is given the split and what is wrong with it after every change. */
  getBudgets: (budgets: readonly JarShare[], error: SplitTotalError | null) => void
  /** The keypad takes the place of the host's buttons. */
  setFooterButtonStatus: (status: 'SHOW' | 'HIDE') => void
  /** Of a recorded income, which keeps its split as long as its amount stays. */
  id?: string
}

/** The step in which an income is divided between the jars. */
export function JarBudgetingSetup(income: JarBudgetingSetupProps) {
  const split = useJarBudgeting(income)
  const keypad = useJarKeypad(split)
  const Layout = split.selectedLayout === 'CARD' ? JarBudgetingCardLayout : JarBudgetingTableLayout

  if (split.status === 'pending') return <Skeleton.JarBudgeting />
  if (split.parts.length === 0) return <LoadFailure onRetry={split.onReset} />
  return (
    <KeypadPage
      keypad={keypad}
      footer={
        <SplitTotal
          parts={split.parts}
          totalError={split.totalError}
          currencyCode={income.currencyCode}
        />
      }
    >
      <View style={styles.column}>
        <JarBudgetingControl
          selectedUnit={split.selectedUnit}
          onSwitchUnit={split.onSwitchUnit}
          selectedLayout={split.selectedLayout}
          onSwitchLayout={split.onSwitchLayout}
          onReset={split.onReset}
        />
        <Layout
          parts={split.parts}
          selectedUnit={split.selectedUnit}
          selectedJar={split.selectedJar}
          currencyCode={income.currencyCode}
          onTouchInput={split.onTouchInput}
        />
      </View>
    </KeypadPage>
  )
}

const styles = StyleSheet.create({
  column: {
    ...COLUMN.FORM_AND_MARGINS,
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_16,
  },
})
