import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, StyleSheet, type TextInputInstance, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Icon } from '@/components/Icon/Icon'
import { keepFocus } from '@/components/Input/frameFocus'
import { LayoutMotion } from '@/components/LayoutMotion/LayoutMotion'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { canHearSpeech } from '@/core/platform/speech/speech'
import { useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus, getIsDisableChatInput } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import { useTranslate } from '@/core/translation/useTranslate'
import { Accessories } from '@/feature/Chat/voice/Accessories'
import { Microphone } from '@/feature/Chat/voice/Microphone'
import { useChat } from '@/feature/Chat/voice/useChat'
import { ChatComposer } from './ChatComposer'
import { BUTTON, ICON_SIZE } from './composerSize'
import { getReadyToType } from './useReadyToType'

/** A screen of the chat, as the composer below it knows it. */
export interface ComposerScreen {
  /** Of the thread that it shows; none on the main chat. */
  threadId?: string
  /** It shows a thread of the global chat. */
  isGlobal: boolean
  /** It has opened by itself for what was just said: whoever types or talks on does so there. */
  isFollowUp: boolean
  onSend: (text: string) => void
}

export interface InputToolbarHandle {
  clear: () => void
  /** Something was said by a press elsewhere: the next words may be typed. */
  getReady: () => void
  /** Another screen is in front, and is told what the user says next. */
  serve: (screen: ComposerScreen) => void
}

/**
 * What the user says next, typed or spoken. It stays where it is while the screens above it change: no
 * letter is lost, and no recording ends, because a thread opens. It holds the text itself, so that the
 * messages are not drawn again for every letter. A lock hides it, and the text is there again afterwards.
 */
export function InputToolbar({ ref }: { ref: Ref<InputToolbarHandle> }) {
  const { t } = useTranslate()
  const { bottom } = useSafeAreaInsets()
  const field = useRef<TextInputInstance>(null)
  const isSeen = useAppSelector(getChatModalStatus) !== CHAT_MODAL_STATUS.CLOSE
  const isDisableChatInput = useAppSelector(getIsDisableChatInput)
  const [screen, setScreen] = useState<ComposerScreen>()
  /** What was begun on the other screens and waits there, by their threads. */
  const drafts = useRef(new Map<string | undefined, string>())
  const voice = useChat(isSeen)
  const { value, onClearState } = voice
  const isEmpty = value.trim() === ''
  // Only the main chat's global list has nobody to write to: a lock for it is none for a thread.
  const isLocked = isDisableChatInput && !screen?.isGlobal

  useImperativeHandle(ref, () => ({
    clear() {
      drafts.current.clear()
      onClearState()
    },

    getReady: () => getReadyToType(field),

    serve(next) {
      if (next.onSend === screen?.onSend) return
      setScreen(next)
      if (next.isFollowUp) return
      Keyboard.dismiss()
      voice.onDestroyValue()
      const begun = drafts.current.get(next.threadId)
      drafts.current.delete(next.threadId)
      // What was not sent in a thread comes back with the user, unless there is something already.
      if (next.threadId || begun) {
        drafts.current.set(screen?.threadId, value)
        voice.onChangeText(begun ?? '')
      }
      getReadyToType(field)
    },
  }))

  const send = () => {
    if (isEmpty || !screen) return
    screen.onSend(value)
    onClearState()
  }

  return (
    <LayoutMotion of={`${isLocked} ${voice.isVisibleWave}`}>
      <View style={[styles.bar, { paddingBottom: bottom }]}>
        {!isLocked && (
          <View style={styles.row}>
            {canHearSpeech() ? <Microphone voice={voice} /> : <View style={styles.edge} />}
            <ChatComposer
              field={field}
              isSeen={isSeen}
              messageValue={value}
              handleChangeText={voice.onChangeText}
              onFocusInput={voice.onDestroyValue}
              onClearState={onClearState}
              onSend={send}
            />
            <View {...keepFocus}>
              <Touchable
                accessibilityLabel={t('control.send')}
                // Not disabled: who has just pressed it by a key would lose their place.
                accessibilityState={{ disabled: isEmpty }}
                activeOpacity={isEmpty ? 1 : 0.7}
                onPress={send}
                style={BUTTON}
              >
                <Icon
                  name="send"
                  size={ICON_SIZE}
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
    </LayoutMotion>
  )
}

const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.NEUTRAL0 },
  edge: { width: SPACING.SPACING_12 },
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingVertical: SPACING.SPACING_8 },
})
