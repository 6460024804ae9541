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
  /** The address of the current picture. */
  imageUri?: string | null
  onSetImageUri?: (image: PickedImage) => void
  /** True while a picture is being picked. */
  setLoading?: (isLoading: boolean) => void
  style?: StyleProp<ViewStyle>
}

/** A system screen opens only after the sheet with the options has left. */
const SHEET_TIME = 500

/** The small button that changes a picture. */
export function ImagePicker({ imageUri, onSetImageUri, setLoading, style }: ImagePickerProps) {
  const { t } = useTranslate()
  const [isAsking, setIsAsking] = useState(false)
  const [isViewing, setIsViewing] = useState(false)
  const [chosen, setChosen] = useState<ImageSource | 'view'>()

  const run = useEffectEvent(async (action: ImageSource | 'view') => {
    setChosen(undefined)
    if (action === 'view') {
      setIsViewing(true)
      setLoading?.(false)
      return
    }
    setLoading?.(true)
    try {
      const image = await pickImage(action)
      if (image) onSetImageUri?.(image)
    } finally {
      setLoading?.(false)
    }
  })

  useEffect(() => {
    if (!chosen) return
    const timer = setTimeout(() => run(chosen), SHEET_TIME)
    return () => clearTimeout(timer)
  }, [chosen])

  const option = (
    icon: ImageOption['icon'],
    label: ImageOption['label'],
    action: typeof chosen,
  ) => ({
    icon,
    label,
    onPress: () => {
      setIsAsking(false)
      setChosen(action)
    },
  })
  const options = [
    option('image', 'imagePicker.choosePhoto', 'gallery'),
    option('camera', 'imagePicker.takeAPhoto', 'camera'),
  ]
  if (imageUri) options.push(option('account', 'imagePicker.viewAvatar', 'view'))

  return (
    <>
      <Iconography
        name="edit"
        size={SCALEWIDTH(6.66)}
        iconSize={SCALEWIDTH(3.5)}
        iconColor={COLORS.NEUTRAL60}
        isShadow
        accessibilityLabel={t('imagePicker.changeAvatar')}
        onPress={() => setIsAsking(true)}
        style={style}
      />
      <ImagePickerModal isVisible={isAsking} options={options} close={() => setIsAsking(false)} />
      <ImageViewer isVisible={isViewing} uri={imageUri ?? ''} close={() => setIsViewing(false)} />
    </>
  )
}
