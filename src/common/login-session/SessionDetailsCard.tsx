import { useNavigation } from '@react-navigation/native'
import { subYears } from 'date-fns/subYears'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import type { NavigationContextKind } from '@/base/NavigationContextKind'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { Link } from '@/design-system/components/Link'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { TaggedText } from '@/i18n/TaggedText'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserBalance, UserBalanceBettingInfo } from '@/store/operations/account'
import { SessionFigures } from './SessionFigures'

type SessionDetailsCardProps = {
  balance: UserBalance
  betting: UserBalanceBettingInfo
  showResponsibleGamingLink: boolean
}

/** The figures of the login session, with the ways to more. */
export function SessionDetailsCard({ balance, betting, showResponsibleGamingLink }: SessionDetailsCardProps) {
  const { t } = useTranslation()
  const formatMoment = useFormatMoment()
  const navigation = useNavigation()
  const helpPage = useConfiguration().data?.responsibleGaming
  const { lastUpdatedTimestamp } = betting

  const openLastYear = () => navigation.navigate('Transactions', { startDate: subYears(Date.now(), 1).getTime() })
  const openHelp = (urlIdentifier: string) =>
    navigation.navigate('Root', {
      urlIdentifier,
      context: (helpPage?.context as NavigationContextKind | null) ?? undefined,
    })

  return (
    <Card enableGutters contentContainerStyle={styles.column}>
      <Card.Title style={styles.cardTitle}>{t('profile.sessionDetails.overviewTitle')}</Card.Title>
      <SessionFigures>
        <Figure
          icon={IconSource.Wallet}
          amount={balance.grandTotal}
          label={t('profile.sessionDetails.currentBalanceLabel')}
        />
        <Figure
          icon={IconSource.PlayCircleLight}
          amount={betting.startTotalCash}
          label={t('profile.sessionDetails.startBalanceLabel')}
        />
        <Figure icon={IconSource.Timer} amount={betting.totalBets} label={t('profile.sessionDetails.totalBetsLabel')} />
        <Figure
          icon={IconSource.BarChart}
          amount={betting.totalProfitLoss}
          label={t('profile.sessionDetails.totalProfitLossLabel')}
        />
      </SessionFigures>
      <Typography.Subtitle1>
        <TaggedText
          textKey="profile.sessionDetails.pastMonthsOverviewLabel"
          tags={{
            a: text => (
              <Link typeStyle="subtitle1" onPress={openLastYear}>
                {text}
              </Link>
            ),
          }}
        />
      </Typography.Subtitle1>
      {showResponsibleGamingLink && !!helpPage?.urlIdentifier && (
        <Typography.Subtitle1>
          <TaggedText
            textKey="profile.sessionDetails.helpLabel"
            tags={{
              a: text => (
                <Link typeStyle="subtitle1" onPress={() => openHelp(helpPage.urlIdentifier!)}>
                  {text}
                </Link>
              ),
            }}
          />
        </Typography.Subtitle1>
      )}
      {!!lastUpdatedTimestamp && (
        <Typography.Subtitle2 type="secondary" style={styles.centred}>
          {t('profile.sessionDetails.lastUpdatedLabel', {
            dateUpdate: formatMoment(lastUpdatedTimestamp)!,
          })}
        </Typography.Subtitle2>
      )}
    </Card>
  )
}

function Figure({ icon, amount, label }: { icon: IconSource; amount?: number; label: string }) {
  const { appLanguage } = useAppLanguage()
  return (
    <View style={styles.figure}>
      <View style={styles.amount}>
        <IconSvg source={icon} />
        <Typography.Display6 style={styles.bold}>{format(amount, appLanguage)}</Typography.Display6>
      </View>
      <Typography.Subtitle1>{label}</Typography.Subtitle1>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { gap: gridSize(2) },
  cardTitle: { marginBottom: 0 },
  figure: { gap: gridSize(0.5) },
  amount: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  bold: { fontWeight: 'bold' },
  centred: { textAlign: 'center' },
}))
