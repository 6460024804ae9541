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
  /** The size of the default avatar's icon. */
  defaultAvatarSize?: number
  defaultAvatar?: DefaultAvatar
  avatarContainerStyle?: StyleProp<ViewStyle>
}

/** A round picture. Shows the default avatar if the picture is missing or fails to load. */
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
          // The name next to the picture is enough for screen readers. On the web, `alt` is ignored here.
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
