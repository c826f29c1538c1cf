import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { uncapitalize } from '@/base/format/uncapitalize'
import { config } from '@/brands/config'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { useStrictestUserLimits } from '../amount/useStrictestUserLimits'
import { LimitsReached } from '../notes/LimitsReached'
import { TransferConceptRow } from './TransferConceptRow'
import { TransferNotes } from './TransferNotes'
import { TransferRow } from './TransferRow'

/** What a player needs for a transfer at the own bank; without an account there is nothing to send money to. */
export function SpainStaticBankTransfer({ targetDestination }: { targetDestination?: string | null }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const company = useConfigurationSettings()?.company?.name
  const { strictestDepositLimit, ...limits } = useStrictestUserLimits()
  const { limit, period } = strictestDepositLimit
  const recipient = company || config.TRANSFER_ACCOUNT_RECIPIENT
  const account = targetDestination || config.TRANSFER_ACCOUNT_IBAN

  return (
    <>
      <LimitsReached variant="error" {...limits} />
      <Card enableGutters contentContainerStyle={styles.details}>
        <Card.Title style={styles.flush}>
          {t('profile.deposit.spainStaticBankTransfer.bankTransferDetailsHeader')}
        </Card.Title>
        <Typography.Display6>{t('profile.deposit.spainStaticBankTransfer.transferInstructions')}</Typography.Display6>
        {!!recipient && (
          <TransferRow
            icon={IconSource.User}
            label={t('profile.deposit.spainStaticBankTransfer.recipientLabel')}
            value={recipient}
          />
        )}
        {!!account && (
          <TransferRow
            icon={IconSource.CreditCard}
            label={t('profile.deposit.spainStaticBankTransfer.ibanLabel')}
            value={account}
          />
        )}
        <TransferConceptRow />
      </Card>
      <TransferNotes />
      {period && limit && Number.isFinite(limit.leftValue) && (
        <Card enableGutters contentContainerStyle={styles.limit}>
          <Typography.Subtitle1 type="secondary" style={[styles.bold, styles.label]}>
            {t('profile.deposit.spainStaticBankTransfer.depositLimitLeftRowLabel', {
              period: t(`common.period.${uncapitalize(period)}`),
            })}
          </Typography.Subtitle1>
          <Typography.Subtitle1 style={styles.bold}>{format(limit.leftValue, appLanguage)}</Typography.Subtitle1>
        </Card>
      )}
    </>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  details: { gap: gridSize(3) },
  flush: { marginBottom: 0 },
  limit: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gridSize(2) },
  label: { flexShrink: 1 },
  bold: { fontWeight: 'bold' },
}))
