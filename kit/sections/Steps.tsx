/*
 * Walks through a four-step form and shows its footer in further fixed states. One number, step,
 * drives the indicator, the pager and the footer's labels, and the footer's buttons change it, so
 * the three stay in agreement. Each page keeps its typed text in its own state, apart from the
 * step.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Input } from '@/components/Input/Input'
import { StepIndicator } from '@/components/StepIndicator/StepIndicator'
import { StepPager } from '@/components/StepPager/StepPager'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { FooterButton } from '@/shell/sharedComponents'
import { Specimen } from '../Specimen'

export default function Steps() {
  const { t } = useTranslate()
  // Counts from zero and must stay a valid index of steps, here 0 to 3.
  const [step, setStep] = useState(0)
  // The titles are also the React keys of the pages, so they must differ in every language. A
  // change of language changes the keys, and React then mounts new pages with empty fields.
  const steps = [
    t('transactionCRUD.info'),
    t('transactionCRUD.selectCategory'),
    t('transactionCRUD.addTags'),
    t('transactionCRUD.jarBudgeting'),
  ]
  // Undefined on the last step, which switches the right button's label: on step 3, steps[4] does
  // not exist, so it reads "done" instead of "next" with a title.
  const next = steps[step + 1]
  // The remainder wraps the end to the start: (2 + 1) % 4 is 3, and (3 + 1) % 4 is 0.
  const showNextStep = () => setStep((step + 1) % steps.length)

  // On step 0 the back and skip labels are undefined. The back handler subtracts one without a
  // lower limit, so it relies on not being called there. Skip returns to step 0.
  return (
    <>
      <Specimen name="step indicator, pager and footer of a form">
        <View style={styles.form}>
          <StepIndicator steps={steps} currentStep={step} />
          <StepPager currentStep={step}>
            {steps.map((title) => (
              <Page key={title} title={title} />
            ))}
          </StepPager>
          <FooterButton
            labelLeftButton={step > 0 ? t('transactionCRUD.back') : undefined}
            onPressLeft={() => setStep(step - 1)}
            labelRightButton={
              next ? `${t('transactionCRUD.next')}: ${next}` : t('transactionCRUD.done')
            }
            onPressRight={showNextStep}
            labelBottomButton={step > 0 ? t('transactionCRUD.skip') : undefined}
            onPressBottom={() => setStep(0)}
          />
        </View>
      </Specimen>
      <Specimen name="footer: error, loading, disabled">
        <FooterButton
          errorText={t('transactionCRUD.requireTotalAmount')}
          labelLeftButton={t('transactionCRUD.back')}
          labelRightButton={t('transactionCRUD.done')}
        />
        <FooterButton
          loading
          labelLeftButton={t('transactionCRUD.back')}
          labelRightButton={t('transactionCRUD.done')}
        />
        <FooterButton typeRightButton="disabled" labelRightButton={t('transactionCRUD.done')} />
      </Specimen>
    </>
  )
}

/** Contains a field, to show that the pager keeps the text of hidden pages. */
function Page({ title }: { title: string }) {
  // Lives as long as this page stays mounted, so a pager that removed hidden pages would lose the
  // text.
  const [text, setText] = useState('')
  return (
    <View style={styles.page}>
      <Input label={title} value={text} onChangeText={setText} clearValue={() => setText('')} />
    </View>
  )
}

/**
 * The fixed height gives the pager a bounded area inside the form.
 */
const styles = StyleSheet.create({
  form: { height: 420, borderWidth: 1, borderColor: COLORS.NEUTRAL20 },
  page: { padding: SPACING.SPACING_16 },
})
