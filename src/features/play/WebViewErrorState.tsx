import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { useTranslation } from '@/i18n/useTranslation'
import { FullScreen } from './FullScreen'

type WebViewErrorStateProps = {
  /** The screen's texts. */
  keyPrefix:
    | 'games.playLobby'
    | 'promo.vault'
    | 'promo.tournaments.playTournament'
    | 'promo.splash'
    | 'modals.needsConsent.serviceContract'
  refetch: () => unknown
  goBack: () => void
}

/** Shows instead of an outside page that could not be started. */
export function WebViewErrorState({ keyPrefix, refetch, goBack }: WebViewErrorStateProps) {
  const { t } = useTranslation()
  const [splashQuizName = ''] = usePromotionNames(['SplashQuizName'])
  return (
    <FullScreen>
      <ErrorStateActions
        header={t(`${keyPrefix}.errorStateHeader`, { splashQuizName })}
        informationText={t(`${keyPrefix}.errorStateInformationText`, { splashQuizName })}
        reload={refetch}
        goBack={goBack}
      />
    </FullScreen>
  )
}
