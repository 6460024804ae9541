import { Image } from 'react-native'
import { CURRENCIES, RESOURCES } from '@/core/constants'
import { ASSISTANT_AVATAR } from '@/core/constants/assistant'

const { BACKGROUND, ICON } = RESOURCES

/** The pictures of the home screen and of the steps before it, in the order in which a user sees them. */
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
  // Needed when there is no connection to download them.
  ICON.EMPTY_BOX,
  ICON.MAINTENANCE,
]

/**
 * Downloads pictures in advance. Otherwise, browsers download each one when it is first shown, and leave a
 * gap until then.
 */
export function preloadPictures() {
  // On the web, a bundled picture is represented by its URL.
  for (const picture of PICTURES) Image.prefetch(String(picture)).catch(() => undefined)
}
