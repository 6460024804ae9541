/*
 * Lists the options it is given as rows with an icon and a translated label, followed by a cancel
 * button. It holds no state: the parent decides when it is visible and what each row does. Tapping
 * beside the sheet or on the cancel button only asks the parent to close it.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Icon } from '@/components/Icon/Icon'
import { ModalCard } from '@/components/ModalManager/ModalCard'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { SCALEWIDTH, SPACING } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'

export interface ImageOption {
  icon: IconName
  /**
   * Also serves as the React key of the row, so two options in one list must not share a label.
   */
  label: TranslationKey
  /**
   * Must close the sheet itself, because the sheet does not call `close` after an option is
   * pressed.
   */
  onPress: () => void
}

interface ImagePickerModalProps {
  isVisible: boolean
  options: ImageOption[]
  /**
   * Has to set `isVisible` to false, since the sheet cannot hide itself.
   */
  close: () => void
}

/** A sheet with the actions for a picture, such as "Take a photo". */
export function ImagePickerModal({ isVisible, options, close }: ImagePickerModalProps) {
  const { t } = useTranslate()

  return (
    <ModalManager
      isVisible={isVisible}
      label={t('imagePicker.changeAvatar')}
      onBackdropPress={close}
      style={styles.place}
    >
      <ModalCard style={styles.content}>
        <Text type="h4" accessibilityRole="header" aria-level={2}>
          {t('imagePicker.changeAvatar')}
        </Text>
        {options.map(({ icon, label, onPress }) => (
          <Touchable key={label} onPress={onPress} style={styles.row}>
            <View style={styles.iconGround}>
              <Icon name={icon} size={SCALEWIDTH(4.5)} color={COLORS.NEUTRAL50} />
            </View>
            <Text type="body1" style={styles.label}>
              {t(label)}
            </Text>
          </Touchable>
        ))}
        <Button secondary label={t('imagePicker.cancel')} onPress={close} />
      </ModalCard>
    </ModalManager>
  )
}

/**
 * The device type is read once, when the module loads: tablets show the card in the middle, other
 * devices at the bottom edge. The label takes the width that the icon leaves, so a long
 * translation wraps inside its row.
 */
const styles = StyleSheet.create({
  place: { justifyContent: DeviceScale.isTablet() ? 'center' : 'flex-end' },
  content: {
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_20,
    paddingBottom: SPACING.SPACING_12,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    paddingVertical: SPACING.SPACING_6,
  },
  iconGround: {
    padding: SPACING.SPACING_10,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL10,
  },
  label: { flex: 1 },
})
