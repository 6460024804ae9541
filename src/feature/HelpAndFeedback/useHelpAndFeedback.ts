/*
 * Builds the entries of the help page: one navigates to the tutorials, the others start an email.
 * The list is made anew on each render, so the labels and the guest flag follow the current
 * translation and role. Each email entry passes a different kind to `handleOpenEmail`, which is
 * all that tells them apart besides their look.
 */
import { COLORS } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRole } from '@/core/session/useRole'
import { useTranslate } from '@/core/translation/useTranslate'
import { handleOpenEmail } from '@/data/support/handleOpenEmail'
import type { NavigatorButtonProps } from './widget/NavigatorButton'

export function useHelpAndFeedback() {
  const { t } = useTranslate()
  // For a trial role the tutorials entry stays in the list but its tile draws nothing, so a guest
  // sees just the email tiles.
  const isGuest = useRole().role().isTrial

  const navigatorButtons: NavigatorButtonProps[] = [
    {
      icon: 'ad',
      color: COLORS.ACCENT1,
      label: t('helpFeedback.tutorials'),
      // Tutorials fill the whole window, even when they are opened from a tablet's panel.
      onPress: () => navigate(MAIN_BOTTOM_TAB_ROUTE.TUTORIAL),
      isDisabled: isGuest,
    },
    {
      icon: 'email',
      color: COLORS.SUCCESS50,
      label: t('helpFeedback.contact'),
      onPress: () => handleOpenEmail('support'),
    },
    {
      icon: 'bug',
      color: COLORS.ACCENT3,
      label: t('helpFeedback.bugReport'),
      onPress: () => handleOpenEmail('bug'),
    },
    {
      icon: 'suggest_response',
      color: COLORS.ACCENT4,
      label: t('helpFeedback.suggestImprovements'),
      onPress: () => handleOpenEmail('improvement'),
    },
  ]

  return { navigatorButtons }
}
