import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import { useMultiplierTournamentStatus } from '../useMultiplierTournamentStatus'
import { useTournamentDetails } from '../useTournamentDetails'
import { useTournamentPhase } from '../useTournamentPhase'
import { ClosedEntry } from './ClosedEntry'
import { LogInButton } from './LogInButton'
import { getMultiplierButton, isRegistrationClosed } from './multiplierButton'
import { ReloadButton } from './ReloadButton'
import type { TournamentButtonsProps } from './TournamentButtons'
import { useCancelRegistrationAlert } from './useCancelRegistrationAlert'
import { useMultiplierTournamentRegistration } from './useMultiplierTournamentRegistration'
import { useParticipationEligibility } from './useParticipationEligibility'
import { usePlayMultiplierTournament } from './usePlayMultiplierTournament'

export function MultiplierTournamentButtons({
  tournament,
  hideEndParticipationButton,
  hideShowDetailsButton,
  hideShowDetailsWhenCannotRegister,
}: TournamentButtonsProps<MultiplierTournamentV2>) {
  const { t } = useTranslation()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isActive = useTournamentPhase(tournament) === 'Active'
  const { status, isLoading, isError, refetch } = useMultiplierTournamentStatus(tournament)
  const { isEligible, showIneligibleToast } = useParticipationEligibility(status?.eligibility)
  const { openDetails } = useTournamentDetails(tournament)
  const { title, play } = usePlayMultiplierTournament(tournament)
  const registration = useMultiplierTournamentRegistration(tournament)
  const cancellation = useCancelRegistrationAlert(tournament)
  const guard = usePromotionFrozenGuard()

  function refuse() {
    showIneligibleToast()
    // The status is read again, because the reason for the refusal may be gone when the player tries again.
    void refetch()
  }

  function register() {
    if (!isEligible) return refuse()
    void registration.run()
    if (hideEndParticipationButton) openDetails()
  }

  const registrationStatus = status?.registrationStatus
  switch (getMultiplierButton({ isLoggedIn, isActive, registrationStatus, isEligible })) {
    case 'play':
      return (
        <View style={styles.column}>
          <Button title={title} onPress={isEligible ? play : refuse} />
          {registrationStatus === 'ActiveRegistration' && !hideEndParticipationButton && (
            <Button
              type="secondary"
              title={t('promo.tournaments.cancelRegisterButton')}
              loading={cancellation.isRunning}
              onPress={cancellation.ask}
            />
          )}
        </View>
      )
    case 'register':
      // If the status can't be read, the last known one may offer an entry that the player has already paid for.
      if (isError) return <ReloadButton reload={refetch} />
      return (
        <Button
          title={t('promo.tournaments.registerButton')}
          loading={registration.isRunning}
          onPress={() => guard(register)}
        />
      )
    case 'logIn':
      return <LogInButton />
    case 'details':
      if (isActive && isLoading) return <Button loading />
      if (isActive && isError && !status) return <ReloadButton reload={refetch} />
      if (hideShowDetailsButton || (hideShowDetailsWhenCannotRegister && isRegistrationClosed(registrationStatus)))
        return isActive ? <ClosedEntry status={status} /> : null
      return <Button type="secondary" title={t('promo.tournaments.showDetailsButton')} onPress={openDetails} />
  }
}

const styles = StyleSheet.create(({ spacing }) => ({ column: { gap: spacing.gridSize() } }))
