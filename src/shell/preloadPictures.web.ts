import { Image } from 'react-native'
import { CURRENCIES, RESOURCES } from '@/core/constants'
import { ASSISTANT_AVATAR } from '@/core/constants/assistant'

const { BACKGROUND, ICON } = RESOURCES

/** The pictures that users see first, in the order in which they appear. */
const PICTURES = [
  BACKGROUND.AUTHENTICATION_HEADER_BACKGROUND,
  ICON.TAVI_RO,
  BACKGROUND.HOME_BACKGROUND,
  BACKGROUND.OVERVIEW_BACKGROUND,
  ICON.EXPENSE,
  ICON.INCOME,
  ...CURRENCIES.slice(0, 12).map(({ flag }) => flag),
  ICON.PREMIUM,
  ICON.PERSONAL_FREE,
  ICON.FAMILY,
  ICON.GROUP,
  BACKGROUND.HEADER_BACKGROUND_GREEN,
  BACKGROUND.HEADER_BACKGROUND_PURPLE,
  BACKGROUND.HEADER_BACKGROUND_PINK,
  BACKGROUND.HEADER_BACKGROUND_BLUE,
  ICON.CONGRATULATION_LOGO,
  BACKGROUND.OVERVIEW_BACKGROUND_GROUP,
  // Shown beside every reply in the chat.
  ASSISTANT_AVATAR,
  // These pictures explain errors, so they must be available without an internet connection.
  ICON.EMPTY_BOX,
  ICON.MAINTENANCE,
]

/** Downloads pictures before a screen needs them. Otherwise, their places would be empty until they arrive. */
export function preloadPictures() {
  // On the web, the value of an imported picture is its URL.
  for (const picture of PICTURES) Image.prefetch(String(picture)).catch(() => undefined)
}
