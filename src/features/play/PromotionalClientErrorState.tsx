import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { getRefusalText } from '@/i18n/getRefusalText'
import { useTranslation } from '@/i18n/useTranslation'
import type { PromotionalClientLaunchError } from '@/store/operations/promotions'
import { FullScreen } from './FullScreen'

type PromotionalClientErrorStateProps = {
  /** The screen's texts. */
  keyPrefix: 'promo.boosterPack' | 'promo.promotionalCalendar'
  error: unknown
  refetch: () => unknown
  goBack: () => void
}

/** Shows instead of a promotion's page that could not be started, with the back end's reason if it gave one. */
export function PromotionalClientErrorState({ keyPrefix, error, refetch, goBack }: PromotionalClientErrorStateProps) {
  const { t } = useTranslation()
  const reason = (error as PromotionalClientLaunchError | undefined)?.reasonNotAllowedToLaunch
  return (
    <FullScreen>
      <ErrorStateActions
        header={t(`${keyPrefix}.errorStateHeader`)}
        informationText={getRefusalText(reason, {
          group: 'common.reasonNotAllowedToLaunchPromotionalClient',
          general: `${keyPrefix}.errorStateInformationText`,
        })}
        reload={reason === 'NotAllowedToReceivePromotions' ? undefined : refetch}
        goBack={goBack}
      />
    </FullScreen>
  )
}
