import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { useDefaultValue } from '@/common/limits/useDefaultValue'
import { ReadContent } from '@/common/reads/ReadContent'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import { useGetExceedRequest } from '@/store/api/deposit-limits'

const looks = {
  CanExceed: { type: 'success', icon: IconSource.CheckCircle },
  Pending: { type: 'warning', icon: IconSource.Pending },
  CannotExceed: { type: 'error', icon: IconSource.Error },
  Unknown: { type: 'error', icon: IconSource.Error },
} as const

/** What the Belgian national bank says to a deposit limit above the usual one; nothing until the player asks for one. */
export function DepositLimitExceedRequest() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const formatMoment = useFormatMoment()
  const usualLimit = format(useDefaultValue('Weekly') || undefined, appLanguage)
  const title = t('profile.responsibleGaming.depositLimits.exceedRequest.title')

  return (
    <ReadContent
      read={useGetExceedRequest()}
      loader={null}
      empty={null}
      isEmpty={request => !request}
      failure={{ header: title, informationText: t('common.somethingWentWrongErrorMessage') }}
    >
      {request => {
        const { created, canExceedResponse } = request || {}
        const response = canExceedResponse && canExceedResponse in looks ? canExceedResponse : 'Unknown'
        const label = findTextKey(
          'profile.responsibleGaming.depositLimits.exceedRequest.bgcCanExceedResponse',
          response,
        )!
        return (
          <Card enableGutters contentContainerStyle={styles.card}>
            <Typography.Display5 role="heading" style={styles.bold}>
              {title}
            </Typography.Display5>
            {!!created && (
              <Typography.Subtitle1 type="secondary">
                {t('profile.responsibleGaming.depositLimits.exceedRequest.requestDateCaption', {
                  requestDate: formatMoment(created)!,
                })}
              </Typography.Subtitle1>
            )}
            <Stamp variant="highlight" label={t(label)} {...looks[response]} containerStyle={styles.stamp} />
            <Typography.Subtitle1>
              {t('profile.responsibleGaming.depositLimits.exceedRequest.description', {
                maxWeeklyFinancialVerificationRequired: usualLimit,
              })}
            </Typography.Subtitle1>
          </Card>
        )
      }}
    </ReadContent>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { gap: gridSize() },
  bold: { fontWeight: 'bold' },
  stamp: { alignSelf: 'flex-start' },
}))
