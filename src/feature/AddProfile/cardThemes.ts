import type { ImageSourcePropType } from 'react-native'
import { normalize, RESOURCES, SPACING } from '@/core/constants'
import type { ProfileType } from '@/core/types/accountProfile'

const { BACKGROUND, ICON } = RESOURCES

interface CardTheme {
  /** Colour of the border and the check marks. */
  color: string
  backgroundColor: string
  /** Background of the screen's header while the card is selected. */
  header: ImageSourcePropType
}

const DEFAULT_THEME: CardTheme = {
  color: '#812BEE',
  backgroundColor: '#E2CDFC',
  header: BACKGROUND.HEADER_BACKGROUND_PURPLE,
}

const THEMES: CardTheme[] = [
  DEFAULT_THEME,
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

/** Maximum width of a card on a tablet. */
export const MAX_CARD_WIDTH = normalize(248)
export const CARD_GAP = SPACING.SPACING_16
/** Margin around the cards on a tablet. The header uses the same margin, to align its title. */
export const PAGE_MARGIN = SPACING.SPACING_24
export const CARD_ROW_WIDTH = THEMES.length * (MAX_CARD_WIDTH + CARD_GAP) - CARD_GAP

/** Returns the theme by the card's position, because the profile types may not be loaded yet. */
export const getCardTheme = (index: number): CardTheme => THEMES[index] ?? DEFAULT_THEME

const ICONS: Partial<Record<ProfileType, ImageSourcePropType>> = {
  PERSONAL: ICON.PERSONAL_FREE,
  PERSONAL_PREMIUM: ICON.PREMIUM,
  FAMILY: ICON.FAMILY,
}

export const getProfileTypeIcon = (code: ProfileType) => ICONS[code] ?? ICON.GROUP
