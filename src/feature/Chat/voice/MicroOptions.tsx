import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ButtonIcon } from '@/components/ButtonIcon/ButtonIcon'
import { IconImage } from '@/components/IconImage/IconImage'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, RESOURCES, SCALEWIDTH, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useChatPanel } from '@/feature/Chat/chatPanel'

interface MicroOptionsProps {
  isVisible: boolean
  /** Told whether the app listens itself, and not the platform's dialog. */
  onChangeMicro: (isInApp: boolean) => void
  onShowMicroOptions: () => void
}

/** The two microphones of Android, over the one in the composer. */
export function MicroOptions({ isVisible, onChangeMicro, onShowMicroOptions }: MicroOptionsProps) {
  const { t } = useTranslate()
  const { bottom } = useSafeAreaInsets()
  const window = useWindowDimensions()
  const panel = useChatPanel()
  // The composer is at the foot of the chat, which floats on a tablet.
  const place = DeviceScale.isTablet()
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
      style={[styles.place, place]}
    >
      <View style={styles.column}>
        <Touchable
          accessibilityLabel="Google"
          onPress={() => onChangeMicro(false)}
          style={styles.button}
        >
          <IconImage source={RESOURCES.ICON.GOOGLE_MIC} size={ICON} />
        </Touchable>
        <ButtonIcon
          name="microphone"
          size={ICON}
          onPress={() => onChangeMicro(true)}
          style={styles.button}
        />
      </View>
    </ModalManager>
  )
}

const ICON = 25
const WIDTH = SCALEWIDTH(10)

const styles = StyleSheet.create({
  place: {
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
