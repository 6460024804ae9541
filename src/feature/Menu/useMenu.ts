import { useEffect, useEffectEvent } from 'react'
import type { MenuRow, MenuSection } from '@/components/NavigatorButtons/menuRow'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import { afterInteractions } from '@/core/utils/afterInteractions'
import { useGetAppRatingsByUserId } from '@/data/rating/useGetAppRatingsByUserId'
import { useUserByDDP } from '@/data/user/useUserByDDP'
import { useAccountExits } from './useAccountExits'

const {
  ACCOUNT_SETTINGS,
  NOTIFICATION,
  LANGUAGE,
  RATING_APP,
  HELP_AND_FEEDBACK,
  LEGAL_POLICIES,
  INFO,
} = MAIN_BOTTOM_TAB_ROUTE

type Screen = Pick<MenuRow, 'leftIcon' | 'leftLabel' | 'routes' | 'rightLabel'>

const toScreen = (row: Screen): MenuRow => ({ isShow: true, rightIcon: 'chevron_right', ...row })

const toExit = (row: Pick<MenuRow, 'leftIcon' | 'leftLabel' | 'onPress'>): MenuRow => ({
  isShow: true,
  isDanger: true,
  ...row,
})

export function useMenu() {
  const { t } = useTranslate()
  const userInfo = useAppSelector(getUserInfo)
  const isGuest = useRole().role().isTrial
  const { getUserProfile } = useUserByDDP()
  const { navigateToTrialSignUp, onPressSignOut, onPressWipeAccount } = useAccountExits()

  // So that the rating screen opens with the stars that were given before.
  useGetAppRatingsByUserId()

  /** The name or the picture may have been changed on another device. */
  const refreshUser = useEffectEvent(() => {
    if (!isGuest) getUserProfile()
  })
  useEffect(() => afterInteractions(() => refreshUser()), [])

  const navigatorButtons: MenuSection[] = [
    {
      data: [
        {
          ...toScreen({
            leftIcon: 'account',
            leftLabel: t('menu.accountSettings'),
            routes: ACCOUNT_SETTINGS,
          }),
          isShow: !isGuest,
        },
        toScreen({
          leftIcon: 'notification',
          leftLabel: t('menu.notification'),
          routes: NOTIFICATION,
        }),
        toScreen({
          leftIcon: 'language',
          leftLabel: t('menu.language'),
          rightLabel: t('currentLanguage'),
          routes: LANGUAGE,
        }),
      ],
    },
    {
      data: [
        toScreen({ leftIcon: 'star_fill', leftLabel: t('menu.ratingApp'), routes: RATING_APP }),
        toScreen({
          leftIcon: 'question',
          leftLabel: t('menu.helpAndFeedback'),
          routes: HELP_AND_FEEDBACK,
        }),
        toScreen({
          leftIcon: 'terms',
          leftLabel: t('menu.legalAndPolicies'),
          routes: LEGAL_POLICIES,
        }),
        toScreen({ leftIcon: 'info', leftLabel: t('menu.about'), routes: INFO }),
      ],
    },
    {
      data: [
        toExit({ leftIcon: 'logout', leftLabel: t('menu.signOut'), onPress: onPressSignOut }),
        toExit({
          leftIcon: 'delete',
          leftLabel: t('menu.wipeAccount'),
          onPress: onPressWipeAccount,
        }),
      ],
    },
  ]

  return { userInfo, isGuest, navigatorButtons, navigateToTrialSignUp }
}
