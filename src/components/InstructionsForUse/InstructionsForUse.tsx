/*
 * Shows the instruction steps in a modal whose visibility and options come from the overlay behind
 * `InstructionsForUseRef`. Finishing and skipping both call `hide`; the steps do not call
 * `handleReadTutorial` themselves, because it is passed to the modal as `onModalHide`.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { InstructionsForUseRef, type InstructionsOptions } from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import { useTranslate } from '@/core/translation/useTranslate'
import { InstructionSteps } from './InstructionSteps'

const DEFAULTS: InstructionsOptions = { handleReadTutorial: () => {} }

/** Introduces new users to three buttons of the home screen, one after the other. */
export function InstructionsForUse() {
  const { isVisible, options, hide } = useOverlay(InstructionsForUseRef, DEFAULTS, 500)
  const { t } = useTranslate()
  // The modal has no margin, so these insets become its padding and keep the steps clear of
  // notches and system bars.
  const { top, bottom } = useSafeAreaInsets()

  return (
    <ModalManager
      isVisible={isVisible}
      label={t('screenName.tutorials')}
      animationIn="fadeIn"
      animationOut="fadeOut"
      onModalHide={options.handleReadTutorial}
      style={{ margin: 0, paddingTop: top, paddingBottom: bottom }}
    >
      <InstructionSteps onEnd={hide} />
    </ModalManager>
  )
}
