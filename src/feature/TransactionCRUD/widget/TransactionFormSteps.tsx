/*
 * Lays out the whole transaction form: a step indicator, a pager with the steps, the footer
 * buttons and the calculator keypad. The `form` object holds the state and the handlers, and this
 * component only decides which parts fit on the screen. All steps are handed to the pager at once,
 * and `currentStep` tells it which one to show. The indicator appears only while adding a
 * transaction.
 */
import { StyleSheet, View } from 'react-native'
import { Calculator } from '@/components/Calculator/Calculator'
import { FooterButton } from '@/components/FooterButton/FooterButton'
import { FOOTER_SHADOW } from '@/components/FooterButton/footerShadow'
import { HideKeyboard } from '@/components/HideKeyboard/HideKeyboard'
import { StepIndicator } from '@/components/StepIndicator/StepIndicator'
import { StepPager } from '@/components/StepPager/StepPager'
import { COLORS } from '@/core/constants'
import { useIsKeyboardOpen } from '@/core/platform/useIsKeyboardOpen'
import { useTranslate } from '@/core/translation/useTranslate'
import { useIsWindowLow } from '@/core/utils/useIsWindowLow'
import type { TransactionForm } from '@/feature/TransactionCRUD/useTransactionCRUD'
import { TransactionFormStep } from './TransactionFormStep'

/** Shows the steps of the transaction form, with buttons to move between them. */
export function TransactionFormSteps({ form }: { form: TransactionForm }) {
  const { t } = useTranslate()
  const { steps, currentStep } = form
  // `useIsKeyboardOpen()` has to stay on the left of `&&` below. On the right it would be skipped
  // whenever the window isn't low, and React needs the same hooks in each render.
  const isLow = useIsWindowLow()
  // Next to the system keyboard, a low window has room only for the focused field.
  const isCramped = useIsKeyboardOpen() && isLow
  // The footer status counts as typing because a step sets it to 'HIDE' while its own input, such
  // as the date wheel, takes the place of the buttons.
  const isTyping = form.isVisibleCalc || form.footerButtonStatus === 'HIDE'
  // In a low window the indicator gives way to the keypad, the date wheel or the system keyboard.
  // In a higher window both conditions are false, so it stays even with the keypad open.
  const hidesSteps = isCramped || (isLow && isTyping)

  return (
    <>
      {form.isAdd && !hidesSteps && (
        <StepIndicator steps={steps.map((step) => t(step))} currentStep={currentStep} />
      )}
      <HideKeyboard onPress={form.onHideCalc}>
        <View style={styles.form}>
          <StepPager currentStep={currentStep}>
            {steps.map((step) => (
              <TransactionFormStep key={step} step={step} form={form} />
            ))}
          </StepPager>
          {form.footerButtonStatus === 'SHOW' && !isCramped && (
            <FooterButton
              labelLeftButton={form.labelBackButton}
              onPressLeft={form.onPrevStep}
              labelRightButton={form.labelNextButton}
              typeRightButton={form.typeRightButton}
              onPressRight={form.onNextStep}
              loading={form.loading}
              labelBottomButton={form.labelBottomButton}
              onPressBottom={form.onSkipAll}
              reservesBottomButton={form.hasSkip}
              errorText={form.errorText}
              style={!form.isLoadBudget && FOOTER_SHADOW}
            />
          )}
          {form.isVisibleCalc && (
            <Calculator
              value={form.typedAmount}
              onChange={form.handleInput}
              onDone={form.handleCalc}
              isDone={form.isDone}
              onHideCalc={form.onHideCalc}
            />
          )}
        </View>
      </HideKeyboard>
    </>
  )
}

const styles = StyleSheet.create({
  form: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
})
