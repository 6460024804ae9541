/*
 * Opens a sheet of actions from an edit button, then picks a new picture or shows the current one
 * in full screen. Pressing an option closes the sheet and stores the action; an effect waits for
 * the closing animation and then runs it. A picked picture goes to the caller, which passes the
 * current one back in as `imageUri`.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Iconography } from '@/components/Iconography/Iconography'
import { COLORS } from '@/core/constants/colors'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { type ImageOption, ImagePickerModal } from './ImagePickerModal'
import { ImageViewer } from './ImageViewer'
import { type ImageSource, type PickedImage, pickImage } from './pickImage'

export interface ImagePickerProps {
  /** The URL of the current picture. */
  imageUri?: string | null
  onSetImageUri?: (image: PickedImage) => void
  /** Called when the app starts and finishes loading a picture. */
  setLoading?: (isLoading: boolean) => void
  style?: StyleProp<ViewStyle>
}

/** In milliseconds. The camera can only open after the sheet with the options has closed. */
const SHEET_CLOSE_DURATION = 500

/** A small button that lets users change or view a picture. */
export function ImagePicker({ imageUri, onSetImageUri, setLoading, style }: ImagePickerProps) {
  const { t } = useTranslate()
  const [isSheetVisible, setIsSheetVisible] = useState(false)
  const [isViewing, setIsViewing] = useState(false)
  // The action that waits for the sheet to close, or undefined if none is waiting.
  const [selectedAction, setSelectedAction] = useState<ImageSource | 'view'>()

  // As an effect event, this reads the latest props when the timer fires, and new callbacks from
  // the parent do not restart the wait.
  const runAction = useEffectEvent(async (action: ImageSource | 'view') => {
    // Without this reset, choosing the same action again would not change the state, so the effect
    // would not run a second time.
    setSelectedAction(undefined)
    if (action === 'view') {
      setIsViewing(true)
      setLoading?.(false)
      return
    }
    setLoading?.(true)
    try {
      const image = await pickImage(action)
      // Without a picture, for example when the user cancels, the caller only sees loading start
      // and end.
      if (image) onSetImageUri?.(image)
    } finally {
      setLoading?.(false)
    }
  })

  useEffect(() => {
    if (!selectedAction) return
    const timer = setTimeout(() => runAction(selectedAction), SHEET_CLOSE_DURATION)
    // Cancels a waiting action when the component unmounts or another action replaces it.
    return () => clearTimeout(timer)
  }, [selectedAction])

  const createOption = (
    icon: ImageOption['icon'],
    label: ImageOption['label'],
    action: typeof selectedAction,
  ) => ({
    icon,
    label,
    onPress: () => {
      setIsSheetVisible(false)
      setSelectedAction(action)
    },
  })
  const options = [
    createOption('image', 'imagePicker.choosePhoto', 'gallery'),
    createOption('camera', 'imagePicker.takeAPhoto', 'camera'),
  ]
  // Viewing needs a picture, so null, undefined and an empty URL leave only the two options above.
  if (imageUri) options.push(createOption('account', 'imagePicker.viewAvatar', 'view'))

  return (
    <>
      <Iconography
        name="edit"
        size={SCALEWIDTH(6.66)}
        iconSize={SCALEWIDTH(3.5)}
        iconColor={COLORS.NEUTRAL60}
        isShadow
        accessibilityLabel={t('imagePicker.changeAvatar')}
        onPress={() => setIsSheetVisible(true)}
        style={style}
      />
      <ImagePickerModal
        isVisible={isSheetVisible}
        options={options}
        close={() => setIsSheetVisible(false)}
      />
      <ImageViewer isVisible={isViewing} uri={imageUri ?? ''} close={() => setIsViewing(false)} />
    </>
  )
}
