import { fetchWeights } from '@/core/reading/learnedWeights'
import { readMessage } from '@/core/reading/readMessage'
import { afterInteractions } from '@/core/utils/afterInteractions'
import { MessageAnalyzer } from './MessageAnalyzer'

// The weights are unpacked when they are first needed, which a slow phone feels.
const steps = [
  () => readMessage('coffee 5'),
  () => MessageAnalyzer.getAction('coffee 5, tea 4', 'en'),
]

function takeNextStep() {
  const step = steps.shift()
  if (!step) return
  afterInteractions(() => {
    step()
    takeNextStep()
  })
}

/** Lets that happen once, a step in each idle moment, so that no first message has to wait for it. */
export const prepareReading = () => fetchWeights().then(takeNextStep)
