import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { getRefusalText } from '@/i18n/getRefusalText'
import { useTranslation } from '@/i18n/useTranslation'
import type { FenrookTournamentUserStatus } from '@/store/operations/fenrook-tournaments'

/** Replaces the entry button of a running tournament and says why the player can't enter. */
export function ClosedEntry({ status = {} }: { status?: FenrookTournamentUserStatus }) {
  const { t } = useTranslation()
  const { registrationStatus, reBuysLeft, rankEntries } = status
  return (
    <Typography.Subtitle1 style={styles.reason}>
      {reBuysLeft === 0 && rankEntries?.length
        ? t('promo.tournaments.noEntriesLeftText')
        : getRefusalText(registrationStatus, {
            group: 'promo.tournaments.registrationStatus',
            general: 'promo.tournaments.registrationStatus.canNotRegister',
          })}
    </Typography.Subtitle1>
  )
}

const styles = StyleSheet.create({ reason: { textAlign: 'center' } })
