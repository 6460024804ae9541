import type { ImageSourcePropType } from 'react-native'
import { normalize, RESOURCES, SPACING } from '@/core/constants'
import type { ProfileType } from '@/core/types/accountProfile'

const { BACKGROUND, ICON } = RESOURCES

interface CardLook {
  /** Of the border and the ticks. */
  color: string
  backgroundColor: string
  /** What the top of the screen shows while the card is chosen. */
  header: ImageSourcePropType
}

const FIRST: CardLook = {
  color: '#812BEE',
  backgroundColor: '#E2CDFC',
  header: BACKGROUND.HEADER_BACKGROUND_PURPLE,
}

const LOOKS: CardLook[] = [
  FIRST,
  {
    color: '#89A300',
    backgroundColor: '#F9FFE0',
    header: BACKGROUND.HEADER_BACKGROUND_GREEN,
  },
  {
    color: '#FF60E6',
    backgroundColor: '#FFC3F5',
    header: BACKGROUND.HEADER_BACKGROUND_PINK,
  },
  {
    color: '#23D4C8',
    backgroundColor: '#B1E2E9',
    header: BACKGROUND.HEADER_BACKGROUND_BLUE,
  },
]

/** The widest that a card becomes on a tablet. */
export const CARD_WIDTH = normalize(248)
export const CARD_GAP = SPACING.SPACING_16
/** Beside the cards; the title above them begins where they do. */
export const PAGE_MARGIN = SPACING.SPACING_24
export const CARDS_WIDTH = LOOKS.length * (CARD_WIDTH + CARD_GAP) - CARD_GAP

/** The colours go by place: the header has its own before the cards are there. */
export const lookOfCard = (index: number): CardLook => LOOKS[index] ?? FIRST

const ICONS: Partial<Record<ProfileType, ImageSourcePropType>> = {
  PERSONAL: ICON.PERSONAL_FREE,
  PERSONAL_PREMIUM: ICON.PREMIUM,
  FAMILY: ICON.FAMILY,
}

export const iconOfType = (code: ProfileType) => ICONS[code] ?? ICON.GROUP
