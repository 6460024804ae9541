/*
 * Connects the state of the split to everything on the screen. A single `useJarBudgeting` call
 * owns the state; the controls, the jars, the total and the keypad read from it and change it
 * through its callbacks. A changed part therefore shows up in all of them in the same render.
 */
import { StyleSheet, View } from 'react-native'
import { KeypadPage } from '@/components/KeypadPage/KeypadPage'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { COLUMN, SPACING } from '@/core/constants'
import { useIsWindowLow } from '@/core/utils/useIsWindowLow'
import { JarBudgetingCardLayout } from './JarBudgetingCardLayout'
import { JarBudgetingControl } from './JarBudgetingControl'
import { JarBudgetingTableLayout } from './JarBudgetingTableLayout'
import { JarSplitTotal } from './JarSplitTotal'
import { type SplitIncome, useJarBudgeting } from './useJarBudgeting'
import { useJarKeypadProps } from './useJarKeypadProps'

/** The step of the income form in which the user splits the income between the jars (budgets). */
export function JarBudgetingSetup(income: SplitIncome) {
  // The hooks must stay above the early returns below, because React needs the same hooks in each
  // render.
  const split = useJarBudgeting(income)
  const keypad = useJarKeypadProps(split)
  const isLow = useIsWindowLow()
  // Both layouts accept the same props, so they are interchangeable. Switching unmounts one and
  // mounts the other, but edits survive because they are kept in `useJarBudgeting`.
  const Layout = split.selectedLayout === 'CARD' ? JarBudgetingCardLayout : JarBudgetingTableLayout

  // This check must come first. Before the proposal has loaded there are no parts, which the next
  // line would show as a failure.
  if (split.status === 'pending') return <Skeleton.JarBudgeting />
  // Looks at the parts and not at the status, so an error alone does not hide a split that still
  // has jars.
  if (split.parts.length === 0) return <LoadFailure onRetry={split.onReset} />
  return (
    <KeypadPage
      keypad={keypad}
      footer={
        <JarSplitTotal
          parts={split.parts}
          totalError={split.totalError}
          currencyCode={income.currencyCode}
        />
      }
    >
      <View style={[styles.column, isLow && styles.lowColumn]}>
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
  lowColumn: {
    ...COLUMN.WIDE_FORM_AND_MARGINS,
    gap: SPACING.SPACING_8,
    paddingVertical: SPACING.SPACING_8,
  },
})
