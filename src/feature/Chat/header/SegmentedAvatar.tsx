/*
 * Draws two equal slots in a row, with a ring that springs to the selected one. It keeps no
 * selection of its own: a press reports 0 or 1 through onChange, and the ring, the picture sizes
 * and the selected state for screen readers follow once the parent passes a new currentIndex. The
 * slot sizes derive from constants near the end, which the ring's travel also uses, so both stay
 * aligned.
 */
import { Image, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated'
import { AvatarPicker } from '@/components/AvatarPicker/AvatarPicker'
import { LayoutAnimator } from '@/components/LayoutAnimator/LayoutAnimator'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, RESOURCES, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { AccountProfile } from '@/core/types/accountProfile'
import { MESSAGE } from '@/feature/Chat/list/messageSizes'
import { Badge } from './Badge'

interface SegmentedAvatarProps {
  /** 0 for the global chat, 1 for the profile's chat. */
  currentIndex?: number
  /** Called for every press, even on the picture that is already selected. */
  onChange: (index: number) => void
  /**
   * Its _id is the key of the AvatarPicker, so choosing another profile mounts a fresh picker
   * instead of updating the old one.
   */
  selectedAccountProfile?: AccountProfile
  unreadCountBadge: { global: number; profile: number }
}

/** Two round pictures that switch between the global chat and the profile's chat. */
export function SegmentedAvatar({
  currentIndex = 1,
  onChange,
  selectedAccountProfile: profile,
  unreadCountBadge,
}: SegmentedAvatarProps) {
  const { t } = useTranslate()
  // One step is a slot plus the gap: index 0 gives an offset of 0, and with a slot of 40 and a gap
  // of 6, index 1 gives 46. The ring is absolutely positioned, so it takes no room in the row.
  const highlightStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: withSpring(currentIndex * (MEDIUM + GAP), SPRING) }],
  }))
  // The selected picture is drawn larger, while its slot keeps the same size, so the row does not
  // shift.
  const getSize = (index: number) => (index === currentIndex ? SMALL : X_SMALL)
  const profileSize = getSize(1)
  // Badges show at most "9+", but the spoken label carries the exact count. With nothing unread it
  // is just the name.
  const getLabel = (name: string, unreadCount: number) =>
    unreadCount > 0 ? t('control.unread', { name, number: unreadCount }) : name

  return (
    <View accessibilityRole="tablist" style={styles.row}>
      <Animated.View style={[styles.slot, styles.highlight, highlightStyle]} />
      <Touchable
        accessibilityRole="tab"
        accessibilityLabel={getLabel(t('menu.notification'), unreadCountBadge.global)}
        accessibilityState={{ selected: currentIndex === 0 }}
        onPress={() => onChange(0)}
        style={styles.slot}
      >
        <Image
          source={RESOURCES.ICON.AVATAR}
          style={[styles.round, { width: getSize(0), height: getSize(0) }]}
        />
        <Badge unRead={unreadCountBadge.global} style={styles.badge} />
      </Touchable>
      <Touchable
        accessibilityRole="tab"
        accessibilityLabel={getLabel(profile?.name ?? '', unreadCountBadge.profile)}
        accessibilityState={{ selected: currentIndex === 1 }}
        onPress={() => onChange(1)}
        style={styles.slot}
      >
        <LayoutAnimator trigger={profile?._id}>
          <AvatarPicker
            key={profile?._id}
            showImagePicker={false}
            imageUri={{ thumbnail: profile?.avatar }}
            defaultAvatar={profile?.avatarDefault}
            width={profileSize}
            height={profileSize}
            defaultAvatarSize={profileSize}
            containerStyle={styles.avatar}
          />
        </LayoutAnimator>
        <Badge unRead={unreadCountBadge.profile} style={styles.badge} />
      </Touchable>
    </View>
  )
}

const SMALL = MESSAGE.AVATAR_SIZE
/**
 * With a SMALL of 36, a phone gets 30 and a tablet 30 / 1.15, about 26.
 */
const X_SMALL = DeviceScale.isTablet() ? (SMALL - 6) / 1.15 : SMALL - 6
const MEDIUM = SMALL + 8
const GAP = SPACING.SPACING_6

/**
 * The damping ratio is 20 / (2 * √150), about 0.82. Being below 1, the ring overshoots slightly
 * before it settles.
 */
const SPRING = { stiffness: 150, damping: 20, mass: 1 }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  slot: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MEDIUM,
    height: MEDIUM,
    borderRadius: MEDIUM / 2,
  },
  highlight: {
    position: 'absolute',
    borderWidth: 2,
    borderColor: COLORS.PRIMARY50,
    backgroundColor: COLORS.NEUTRAL0,
  },
  round: { borderRadius: MEDIUM / 2 },
  avatar: { marginVertical: 0, overflow: 'hidden', borderRadius: MEDIUM / 2 },
  badge: { right: -4 },
})
