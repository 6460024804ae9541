import { Image, StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { COLORS, SPACING } from '@/core/constants'
import { ASSISTANT_AVATAR } from '@/core/constants/assistant'
import { MESSAGE } from './messageSizes'
import { REPLY_AVATAR_SIZE } from './replyAvatarSize'

/** Shows that the assistant is preparing a reply. */
export const TypingIndicator = () => (
  <View style={styles.row}>
    <Image source={ASSISTANT_AVATAR} style={styles.avatar} />
    <View style={styles.bubble}>
      {DOTS.map((dot) => (
        <Animated.View
          key={dot}
          style={[styles.dot, bounceAnimation, { animationDelay: dot * 160 }]}
        />
      ))}
    </View>
  </View>
)

const DOTS = [0, 1, 2]

const bounceAnimation = {
  animationName: {
    '0%': { transform: [{ translateY: 0 }] },
    '30%': { transform: [{ translateY: -5 }] },
    '60%': { transform: [{ translateY: 0 }] },
  },
  animationDuration: 1000,
  animationIterationCount: 'infinite' as const,
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    marginHorizontal: SPACING.SPACING_12,
    height: MESSAGE.MIN_HEIGHT,
    // Uses the empty space below the newest message, so that nothing moves when it appears.
    marginBottom: -MESSAGE.MIN_HEIGHT,
  },
  avatar: {
    // Align the bubble with the reply that replaces it, which has a larger picture.
    marginHorizontal: (REPLY_AVATAR_SIZE - MESSAGE.AVATAR_SIZE) / 2,
    width: MESSAGE.AVATAR_SIZE,
    height: MESSAGE.AVATAR_SIZE,
    borderRadius: MESSAGE.AVATAR_SIZE / 2,
  },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    width: 75,
    height: MESSAGE.MIN_HEIGHT,
    borderRadius: MESSAGE.MIN_HEIGHT / 2,
    backgroundColor: COLORS.NEUTRAL0,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: COLORS.NEUTRAL40 },
})
