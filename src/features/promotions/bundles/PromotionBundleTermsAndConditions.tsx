import { useOpenLink } from '@/core/links/useOpenLink'
import { Typography } from '@/design-system/atoms/Typography'
import { Accordion } from '@/design-system/components/Accordion'
import { Link } from '@/design-system/components/Link'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { Translation } from '@/store/records/common'

/** The terms themselves, or the way to their page. */
export function PromotionBundleTermsAndConditions({ termsAndConditions }: { termsAndConditions?: Translation[] }) {
  const { t } = useTranslation()
  const openLink = useOpenLink()
  const text = getTranslation(termsAndConditions, useAppLanguage().appLanguage)
  if (!text) return null

  return (
    <Accordion icon={IconSource.Scales} title={t('profile.promotions.promotionBundles.termsAndConditionsTitle')}>
      {/^(https?:\/\/|\/)/.test(text) ? (
        <Link typeStyle="display6" onPress={() => void openLink(text)}>
          {t('profile.promotions.promotionBundles.seeTermsAndConditionsLabel')}
        </Link>
      ) : (
        <Typography.Display6>{text}</Typography.Display6>
      )}
    </Accordion>
  )
}
