/*
 * Walks the user through the entries of `STEPS`, one at a time. The `index` state selects an
 * entry, which supplies a control to display, its place on the screen and its translation keys.
 * `CoachMark` gets the control as its child and the translated texts as props. Its next callback
 * advances `index` until the last entry, where it calls `onEnd`, just as skipping does at every
 * step.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/Avatar/Avatar'
import { ChatButtonPicture } from '@/components/BottomBar/ChatButtonPicture'
import { TAB_BAR_SIZE } from '@/components/BottomBar/tabBarSize'
import { CoachMark } from '@/components/CoachMark/CoachMark'
import { Icon } from '@/components/Icon/Icon'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { CONTAINER_SIZE, normalize, SPACING } from '@/core/constants/deviceScale'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'

const Disc = ({ children }: { children: ReactNode }) => <View style={styles.disc}>{children}</View>

const MenuButton = () => (
  <Disc>
    <Icon name="menu" size={normalize(22)} color={COLORS.NEUTRAL100} />
  </Disc>
)

/**
 * Without a selected profile, `Avatar` receives an undefined `avatarUri`.
 */
function ProfileAvatar() {
  const profile = useAppSelector(getSelectedAccountProfile)
  return (
    <Disc>
      <Avatar avatarUri={profile?.avatar} />
    </Disc>
  )
}

/**
 * The order here is the order on screen. Each `edge` must name a key of `styles`, because the
 * component reads `styles[edge]`; `as const` keeps the literal types which that lookup needs.
 */
const STEPS = [
  {
    Control: MenuButton,
    edge: 'top',
    align: 'flex-start',
    title: 'instruction.titleStepOne',
    description: 'instruction.descStepOne',
    next: 'button.next',
  },
  {
    Control: ProfileAvatar,
    edge: 'top',
    align: 'flex-end',
    title: 'instruction.titleStepTwo',
    description: 'instruction.descStepTwo',
    next: 'button.next',
  },
  {
    Control: ChatButtonPicture,
    edge: 'bottom',
    align: 'center',
    title: 'instruction.titleStepThree',
    description: 'instruction.descStepThree',
    next: 'button.done',
  },
] as const

interface InstructionStepsProps {
  /** Called when the user finishes or skips the instructions. */
  onEnd: () => void
}

export function InstructionSteps({ onEnd }: InstructionStepsProps) {
  const { t } = useTranslate()
  const [index, setIndex] = useState(0)
  const step = STEPS[index]
  if (!step) return null

  const { Control, edge, align } = step
  // With three entries, index 2 is the last: the next button leads from 0 to 1 to 2 and then calls
  // `onEnd`, so `index` never reaches 3.
  const isLast = index === STEPS.length - 1

  return (
    <View style={styles[edge]}>
      <CoachMark
        edge={edge}
        align={align}
        title={t(step.title)}
        description={t(step.description)}
        nextLabel={t(step.next)}
        onNext={isLast ? onEnd : () => setIndex(index + 1)}
        onSkip={onEnd}
      >
        <Control />
      </CoachMark>
    </View>
  )
}

/**
 * Used for width and height, and halved for the corner radius, which makes the square a circle.
 */
const DISC_SIZE = normalize(44)

const styles = StyleSheet.create({
  top: {
    flex: 1,
    paddingTop: SPACING.SPACING_8,
    paddingHorizontal: DeviceScale.isTablet()
      ? CONTAINER_SIZE.DASH_BOARD_PADDING
      : SPACING.SPACING_12,
  },
  /** Positions the copy of the chat button exactly on top of the original. */
  bottom: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingBottom: TAB_BAR_SIZE.HEIGHT - TAB_BAR_SIZE.CHAT_BUTTON_TOP - TAB_BAR_SIZE.CHAT_BUTTON,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC_SIZE,
    height: DISC_SIZE,
    borderRadius: DISC_SIZE / 2,
    backgroundColor: COLORS.NEUTRAL0,
  },
})
