/*
 * Lays an image picker over the lower right corner of an avatar. The same thumbnail goes to both
 * children, and no copy of it is kept here, so a newly picked picture appears only once the parent
 * passes it back in `imageUri`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Avatar, type AvatarProps } from '@/components/Avatar/Avatar'
import { ImagePicker, type ImagePickerProps } from '@/components/ImagePicker/ImagePicker'
import { SCALEWIDTH, SPACING } from '@/core/constants/deviceScale'

interface AvatarPickerProps
  extends Omit<AvatarProps, 'avatarUri'>,
    Pick<ImagePickerProps, 'onSetImageUri' | 'setLoading'> {
  imageUri?: { thumbnail?: string | null }
  showImagePicker?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** An avatar with a button to change it. */
export function AvatarPicker({
  imageUri,
  showImagePicker = true,
  onSetImageUri,
  setLoading,
  width = SCALEWIDTH(18),
  height = SCALEWIDTH(18),
  defaultAvatarSize = SCALEWIDTH(18),
  containerStyle,
  ...rest
}: AvatarPickerProps) {
  // The sizes are already taken out of `rest`, so spreading it last cannot undo their defaults.
  // The box has the avatar's size, which keeps the picker on the picture's corner.
  return (
    <View style={[styles.box, { width, height }, containerStyle]}>
      <Avatar
        avatarUri={imageUri?.thumbnail}
        width={width}
        height={height}
        defaultAvatarSize={defaultAvatarSize}
        {...rest}
      />
      {showImagePicker && (
        <ImagePicker
          imageUri={imageUri?.thumbnail}
          onSetImageUri={onSetImageUri}
          setLoading={setLoading}
          style={styles.edit}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { marginVertical: SPACING.SPACING_16 },
  edit: { position: 'absolute', right: 0, bottom: 0 },
})
