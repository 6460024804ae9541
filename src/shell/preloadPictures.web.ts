import { Image } from 'react-native'
import { CURRENCIES, RESOURCES } from '@/core/constants'
import { ASSISTANT_PICTURE } from '@/core/constants/assistant'

const { BACKGROUND, ICON } = RESOURCES

/** What home and the steps on the way to it show, in the order in which a person gets there. */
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
  // Beside every answer in the chat.
  ASSISTANT_PICTURE,
  // What stands for a missing answer is needed when there is no connection to fetch it.
  ICON.EMPTY_BOX,
  ICON.MAINTENANCE,
]

/** A browser fetches each picture when it is first shown, which leaves a hole in the screen for a while. */
export function preloadPictures() {
  // In a browser a picture of the bundle knows its address.
  for (const picture of PICTURES) Image.prefetch(String(picture)).catch(() => undefined)
}
