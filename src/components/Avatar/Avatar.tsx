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
  /** The size of the animal that stands in for a picture. */
  defaultAvatarSize?: number
  defaultAvatar?: DefaultAvatar
  avatarContainerStyle?: StyleProp<ViewStyle>
}

/** A round picture; without one, or when it cannot be loaded, the default avatar. */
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
          // Whose it is stands beside it. A browser's picture passes over `alt`.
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
