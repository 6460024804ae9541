import { Image } from 'expo-image'
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AvatarDefault } from '@/components/AvatarDefault/AvatarDefault'
import { SPACING } from '@/core/constants/deviceScale'
import type { DefaultAvatar } from '@/core/types/accountProfile'

export interface AvatarProps {
  avatarUri?: string | null
  width?: number
  height?: number
  defaultAvatarSize?: number
  defaultAvatar?: DefaultAvatar
  avatarContainerStyle?: StyleProp<ViewStyle>
}

/** A round picture, or the default avatar if the picture is missing or fails to load. */
export function Avatar({
  avatarUri,
  width = SPACING.SPACING_32,
  height = SPACING.SPACING_32,
  defaultAvatarSize = SPACING.SPACING_32,
  defaultAvatar,
  avatarContainerStyle,
}: AvatarProps) {
  const [failedUri, setFailedUri] = useState<string>()

  return (
    <View style={[styles.round, styles.center, avatarContainerStyle]}>
      {avatarUri && avatarUri !== failedUri ? (
        <Image
          // Hides the picture from screen readers, because they read the name next to it. `alt` has no effect
          // here on the web.
          accessibilityLabel=""
          source={avatarUri}
          contentFit="cover"
          priority="high"
          style={[styles.round, { width, height }]}
          onLoadStart={() => setFailedUri(undefined)}
          onError={() => setFailedUri(avatarUri)}
        />
      ) : (
        <AvatarDefault {...defaultAvatar} size={defaultAvatarSize} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  round: { borderRadius: 1000 },
  center: { alignItems: 'center', justifyContent: 'center' },
})
