/*
 * Shows a two-page coach mark in a modal that other modules open and close through an overlay
 * reference. The page is local state, while the record that the user is done lives in the store.
 * Closing through the reference only hides the modal, whereas skipping on either page or pressing
 * the last button also clears the first-use flag.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CoachMark } from '@/components/CoachMark/CoachMark'
import { Icon } from '@/components/Icon/Icon'
import { IconImage } from '@/components/IconImage/IconImage'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { VoiceChatTutorialRef } from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
import { useAppDispatch } from '@/core/store/hooks'
import { setIsFirstTimeUsingApp } from '@/core/store/slices/app'
import { useTranslate } from '@/core/translation/useTranslate'

/**
 * Declared outside the component, so the hook receives the same object on every render.
 */
const NO_OPTIONS = {}

/**
 * Explains the microphone buttons of the chat on two pages. It no longer appears after the user has finished
 * or skipped it.
 */
export function VoiceChatTutorial() {
  const { isVisible, hide } = useOverlay(VoiceChatTutorialRef, NO_OPTIONS)
  const { t } = useTranslate()
  const { bottom } = useSafeAreaInsets()
  const dispatch = useAppDispatch()
  // Keeps the page when the tutorial closes, so that users continue where they stopped.
  const [page, setPage] = useState(1)

  // Shared by the skip action of both pages and the last button, so that they all have the same
  // result. It leaves the page unchanged.
  const finish = () => {
    hide()
    dispatch(setIsFirstTimeUsingApp(false))
  }
  // Without `as const`, the edge and the alignment would widen to plain strings and no longer fit
  // props that accept only certain values.
  const commonProps = { edge: 'bottom', align: 'flex-start', onSkip: finish } as const

  // The bottom margin adds the safe area inset to the usual spacing and takes precedence over the
  // general margin of the frame.
  return (
    <ModalManager
      isVisible={isVisible}
      label={t('screenName.tutorials')}
      style={[styles.frame, { marginBottom: bottom + SPACING.SPACING_8 }]}
    >
      {page === 1 ? (
        <CoachMark
          {...commonProps}
          title={t('voiceChatTutorial.title1')}
          description={t('voiceChatTutorial.desc1')}
          nextLabel={t('button.next')}
          onNext={() => setPage(2)}
        >
          <View style={styles.button}>{microphone}</View>
        </CoachMark>
      ) : (
        <CoachMark
          {...commonProps}
          title={t('voiceChatTutorial.title2')}
          description={t('voiceChatTutorial.desc2')}
          nextLabel="Ok"
          onNext={finish}
        >
          <View style={styles.choice}>
            <View style={styles.button}>
              <IconImage source={RESOURCES.ICON.GOOGLE_MIC_GRAY} size={BUTTON_SIZE} />
            </View>
            <View style={styles.button}>{microphone}</View>
          </View>
        </CoachMark>
      )}
    </ModalManager>
  )
}

/**
 * The component reads this only when it renders, after the module has loaded. The styles below
 * read it at once, so it must stay above them.
 */
const BUTTON_SIZE = normalize(44)

/**
 * Both pages show this same element. It depends on no props or state, so one instance is enough.
 */
const microphone = <Icon name="microphone" size={normalize(25)} />

const styles = StyleSheet.create({
  frame: { justifyContent: 'flex-end', margin: SPACING.SPACING_8 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    backgroundColor: COLORS.NEUTRAL0,
  },
  /** Imitates the panel in which users choose between two microphones. */
  choice: {
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_4,
    borderRadius: BUTTON_SIZE,
    backgroundColor: COLORS.NEUTRAL20,
  },
})
