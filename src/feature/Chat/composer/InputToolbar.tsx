import { type Ref, useImperativeHandle, useRef } from 'react'
import { StyleSheet, type TextInputInstance, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Icon } from '@/components/Icon/Icon'
import { keepFocus } from '@/components/Input/frameFocus'
import { LayoutMotion } from '@/components/LayoutMotion/LayoutMotion'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { canHearSpeech } from '@/core/platform/speech/speech'
import { useTranslate } from '@/core/translation/useTranslate'
import { Accessories } from '@/feature/Chat/voice/Accessories'
import { Microphone } from '@/feature/Chat/voice/Microphone'
import { useChat } from '@/feature/Chat/voice/useChat'
import { ChatComposer } from './ChatComposer'
import { BUTTON, ICON_SIZE } from './composerSize'
import { getReadyToType } from './useReadyToType'

export interface InputToolbarHandle {
  clear: () => void
  /** Something was said by a press elsewhere: the next words may be typed. */
  getReady: () => void
}

interface InputToolbarProps {
  ref: Ref<InputToolbarHandle>
  /** Its screen is in front. */
  isSeen: boolean
  /** A card waits for an answer of its own, or there is nobody to write to. */
  isLocked: boolean
  onSend: (text: string) => void
}

/**
 * What the user says next, typed or spoken. It holds the text itself: the messages above are not drawn
 * again for every letter. A lock hides it, and the text is there again afterwards.
 */
export function InputToolbar({ ref, isSeen, isLocked, onSend }: InputToolbarProps) {
  const { t } = useTranslate()
  const { bottom } = useSafeAreaInsets()
  const field = useRef<TextInputInstance>(null)
  const voice = useChat(isSeen)
  const { value, onClearState } = voice
  const isEmpty = value.trim() === ''

  useImperativeHandle(ref, () => ({
    clear: onClearState,
    getReady: () => getReadyToType(field),
  }))

  const send = () => {
    if (isEmpty) return
    onSend(value)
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
