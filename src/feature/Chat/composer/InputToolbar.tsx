import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, StyleSheet, type TextInputInstance, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Icon } from '@/components/Icon/Icon'
import { keepFocusProps } from '@/components/Input/frameFocus'
import { LayoutAnimator } from '@/components/LayoutAnimator/LayoutAnimator'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { isSpeechSupported } from '@/core/platform/speech/speech'
import { useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus, getIsDisableChatInput } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import { useTranslate } from '@/core/translation/useTranslate'
import { Accessories } from '@/feature/Chat/voice/Accessories'
import { MicrophoneButton } from '@/feature/Chat/voice/MicrophoneButton'
import { useChat } from '@/feature/Chat/voice/useChat'
import { ChatComposer } from './ChatComposer'
import { COMPOSER_BUTTON_STYLE, COMPOSER_ICON_SIZE } from './composerSize'
import { focusComposer } from './useComposerFocus'

/** The chat screen that receives the composer's messages. */
export interface ComposerScreen {
  /** The id of the thread on the screen. Undefined in the main chat. */
  threadId?: string
  /** Whether the screen shows a thread of the global chat. */
  isGlobal: boolean
  /**
   * Whether the thread opened because the user sent a message. The composer then keeps the text
   * that the user has typed since.
   */
  isFollowUp: boolean
  onSend: (text: string) => void
}

export interface InputToolbarHandle {
  clear: () => void
  /** Focuses the field after a press elsewhere, such as on a suggestion. */
  focus: () => void
  /** Connects the composer to the screen that is now visible. */
  connectTo: (screen: ComposerScreen) => void
}

/**
 * The bar with the text field, the microphone and the send button. It stays mounted while the
 * screens above it change, so that opening a thread does not interrupt typing or recording. It has
 * its own state for the text, so that typing does not render the messages again.
 */
export function InputToolbar({ ref }: { ref: Ref<InputToolbarHandle> }) {
  const { t } = useTranslate()
  const { bottom } = useSafeAreaInsets()
  const field = useRef<TextInputInstance>(null)
  const isVisible = useAppSelector(getChatModalStatus) !== CHAT_MODAL_STATUS.CLOSE
  const isDisableChatInput = useAppSelector(getIsDisableChatInput)
  const [screen, setScreen] = useState<ComposerScreen>()
  /** The unsent texts of the other screens, by thread id. */
  const drafts = useRef(new Map<string | undefined, string>())
  const voice = useChat(isVisible)
  const { value, onClearState } = voice
  const isEmpty = value.trim() === ''
  // Opening the global chat disables the input, but users can still write in its threads.
  const isLocked = isDisableChatInput && !screen?.isGlobal

  useImperativeHandle(ref, () => ({
    clear() {
      drafts.current.clear()
      onClearState()
    },

    focus: () => focusComposer(field),

    connectTo(nextScreen) {
      if (nextScreen.onSend === screen?.onSend) return
      setScreen(nextScreen)
      if (nextScreen.isFollowUp) return
      Keyboard.dismiss()
      voice.onDestroyValue()
      const draft = drafts.current.get(nextScreen.threadId)
      drafts.current.delete(nextScreen.threadId)
      // When the user returns to the main chat, the unsent text of the thread stays in the field,
      // unless the main chat has its own draft.
      if (nextScreen.threadId || draft) {
        drafts.current.set(screen?.threadId, value)
        voice.onChangeText(draft ?? '')
      }
      focusComposer(field)
    },
  }))

  const send = () => {
    if (isEmpty || !screen) return
    screen.onSend(value)
    onClearState()
  }

  return (
    <LayoutAnimator trigger={`${isLocked} ${voice.isVisibleWave}`}>
      <View style={[styles.bar, { paddingBottom: bottom }]}>
        {!isLocked && (
          <View style={styles.row}>
            {isSpeechSupported() ? (
              <MicrophoneButton voice={voice} />
            ) : (
              <View style={styles.edge} />
            )}
            <ChatComposer
              field={field}
              isVisible={isVisible}
              messageValue={value}
              handleChangeText={voice.onChangeText}
              onFocusInput={voice.onDestroyValue}
              onClearState={onClearState}
              onSend={send}
            />
            <View {...keepFocusProps}>
              <Touchable
                accessibilityLabel={t('control.send')}
                // Do not set `disabled`, because the button would lose the keyboard focus after sending.
                accessibilityState={{ disabled: isEmpty }}
                activeOpacity={isEmpty ? 1 : 0.7}
                onPress={send}
                style={COMPOSER_BUTTON_STYLE}
              >
                <Icon
                  name="send"
                  size={COMPOSER_ICON_SIZE}
                  color={isEmpty ? COLORS.NEUTRAL60 : COLORS.PRIMARY50}
                />
              </Touchable>
            </View>
          </View>
        )}
        <Accessories
          isVisible={voice.isVisibleWave}
          currentLanguage={voice.currentLanguageRecognition}
          onSwitch={voice.onSwitchLanguageRecognition}
        />
      </View>
    </LayoutAnimator>
  )
}

const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.NEUTRAL0 },
  edge: { width: SPACING.SPACING_12 },
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingVertical: SPACING.SPACING_8 },
})
