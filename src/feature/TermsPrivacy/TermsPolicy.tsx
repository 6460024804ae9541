import { Link } from '@/components/Link/Link'
import { TermsPrivacyProviderRef } from '@/components/overlays/references'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import { useCombinedQueries } from '@/data/staticPage/useCombinedQueries'

interface TermsPolicyProps {
  /** Beginning of the sentence, such as "By signing in, you agree to our". */
  leadIn: TranslationKey
}

/**
 * States which terms the user accepts, with links to the terms of service and the privacy policy.
 */
export function TermsPolicy({ leadIn }: TermsPolicyProps) {
  const { t } = useTranslate()
  const [terms, privacy] = useCombinedQueries()

  const showTOS = () =>
    TermsPrivacyProviderRef.current?.show({
      label: t('menu.termsAndService'),
      html: terms?.data ?? '',
    })
  const showPAP = () =>
    TermsPrivacyProviderRef.current?.show({
      label: t('menu.privacyAndPolicy'),
      html: privacy?.data ?? '',
    })

  return (
    <Text type="caption" centered color={COLORS.NEUTRAL60}>
      {t(leadIn)}
      <PageLink label={t('authentication.common.termsAndService')} onPress={showTOS} />
      {t('authentication.signIn.and')}
      <PageLink label={t('authentication.common.privacyAndPolicy')} onPress={showPAP} />
      {t('authentication.signIn.ofOur')}
    </Text>
  )
}

function PageLink({ label, onPress }: { label: string; onPress: () => void }) {
  // Non-breaking spaces keep the label on one line.
  const text = ` ${label.replaceAll(' ', '\u00a0')} `

  return (
    <Link type="subhead" color={COLORS.INFO60} onPress={onPress}>
      {text}
    </Link>
  )
}
