import { findAmounts } from '@/core/reading/findAmounts'
import { judgeSentence } from '@/core/reading/judgeSentence'
import { afterInteractions } from '@/core/utils/afterInteractions'
import { MessageAnalyzer } from './MessageAnalyzer'

// The tables of weights are taken apart when they are first asked, which a slow phone feels.
const steps = [
  () => findAmounts('coffee 5'),
  () => judgeSentence('coffee'),
  () => MessageAnalyzer.getAction('coffee 5, tea 4', 'en'),
]

/** Lets that happen once, a step in each idle moment, so that no first message has to wait for it. */
export function prepareReading() {
  const step = steps.shift()
  if (!step) return
  afterInteractions(() => {
    step()
    prepareReading()
  })
}
