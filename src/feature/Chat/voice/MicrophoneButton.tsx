/*
 * Turns the voice state from `useChat` into a button and, on Android, a menu of recognisers. The
 * button holds no state: presses call the handlers of `voice`, and the changed values come back as
 * props.
 */
import { Icon } from '@/components/Icon/Icon'
import { IconImage } from '@/components/IconImage/IconImage'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, RESOURCES } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { COMPOSER_BUTTON_STYLE, COMPOSER_ICON_SIZE } from '@/feature/Chat/composer/composerSize'
import { MicroOptions } from './MicroOptions'
import type { useChat } from './useChat'

/**
 * The microphone button beside the text field. On Android, a long press lets the user choose how
 * speech is recognised.
 */
export function MicrophoneButton({ voice }: { voice: ReturnType<typeof useChat> }) {
  const { t } = useTranslate()
  // Decides both whether a long press does anything and whether the menu is rendered.
  const hasChoice = DeviceScale.isAndroid()
  // The stored choice counts only on Android. On iOS, `isInApp` is true even if `isNormalMic` is
  // false. It selects the icon and the press handler together, so the two must keep using the same
  // value.
  const isInApp = !hasChoice || voice.isNormalMic

  return (
    <>
      <Touchable
        accessibilityLabel={t('control.microphone')}
        accessibilityState={{ selected: voice.isVisibleWave }}
        onPress={isInApp ? voice.handleRecognition : voice.onStartGoogleMicro}
        onLongPress={hasChoice ? voice.onShowMicroOptions : undefined}
        style={COMPOSER_BUTTON_STYLE}
      >
        {isInApp ? (
          <Icon
            name="microphone"
            size={COMPOSER_ICON_SIZE}
            color={voice.isVisibleWave ? COLORS.PRIMARY50 : COLORS.NEUTRAL60}
          />
        ) : (
          <IconImage source={RESOURCES.ICON.GOOGLE_MIC} size={COMPOSER_ICON_SIZE} />
        )}
      </Touchable>
      {hasChoice && (
        <MicroOptions
          isVisible={voice.isVisibleChangeMic}
          onChangeMicro={voice.onChangeMicro}
          onShowMicroOptions={voice.onShowMicroOptions}
        />
      )}
    </>
  )
}
