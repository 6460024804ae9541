import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ButtonIcon } from '@/components/ButtonIcon/ButtonIcon'
import { IconImage } from '@/components/IconImage/IconImage'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, RESOURCES, SCALEWIDTH, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useChatPanelFrame } from '@/feature/Chat/chatPanel'

interface MicroOptionsProps {
  isVisible: boolean
  /** Called with true for speech recognition in the app, and with false for Android's own dialog. */
  onChangeMicro: (isInApp: boolean) => void
  onShowMicroOptions: () => void
}

/**
 * Lets users of Android choose how speech is recognised. The options appear above the microphone
 * button.
 */
export function MicroOptions({ isVisible, onChangeMicro, onShowMicroOptions }: MicroOptionsProps) {
  const { t } = useTranslate()
  const { bottom } = useSafeAreaInsets()
  const window = useWindowDimensions()
  const panel = useChatPanelFrame()
  // The microphone button is at the bottom left of the chat. On a tablet, the chat is a floating panel.
  const position = DeviceScale.isTablet()
    ? {
        margin: 0,
        marginLeft: window.width - panel.right - panel.width,
        marginBottom: window.height - panel.top - panel.height,
      }
    : { margin: SPACING.SPACING_8, paddingBottom: bottom }

  return (
    <ModalManager
      isVisible={isVisible}
      label={t('control.microphone')}
      backdropColor={COLORS.TRANSPARENT}
      onBackdropPress={onShowMicroOptions}
      style={[styles.container, position]}
    >
      <View style={styles.column}>
        <Touchable
          accessibilityLabel="Google"
          onPress={() => onChangeMicro(false)}
          style={styles.button}
        >
          <IconImage source={RESOURCES.ICON.GOOGLE_MIC} size={ICON_SIZE} />
        </Touchable>
        <ButtonIcon
          name="microphone"
          size={ICON_SIZE}
          onPress={() => onChangeMicro(true)}
          style={styles.button}
        />
      </View>
    </ModalManager>
  )
}

const ICON_SIZE = 25
const WIDTH = SCALEWIDTH(10)

const styles = StyleSheet.create({
  container: {
    justifyContent: 'flex-end',
    alignItems: 'flex-start',
  },
  column: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    width: WIDTH,
    height: SCALEWIDTH(25),
    borderRadius: WIDTH / 2,
    backgroundColor: COLORS.NEUTRAL20,
  },
  button: {
    width: WIDTH - SPACING.SPACING_4,
    height: WIDTH - SPACING.SPACING_4,
    borderRadius: WIDTH / 2,
    backgroundColor: COLORS.NEUTRAL0,
  },
})
