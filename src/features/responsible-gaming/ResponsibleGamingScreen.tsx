import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { NavigationContextKind } from '@/base/NavigationContextKind'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { useLimitConfigurationsRead } from '@/common/limits/useLimitConfigurations'
import { ReadContent } from '@/common/reads/ReadContent'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { useTenantName } from '@/core/settings/useTenantName'
import { Divider } from '@/design-system/atoms/Divider'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { Link } from '@/design-system/components/Link'
import { ListItem } from '@/design-system/components/ListItem'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { LimitColumn } from './limits/LimitColumn'

export const ResponsibleGamingScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <ResponsibleGamingScreen />
  </UserAuthenticationWrapper>
)

/** In the order in which they are shown. */
const limits = [
  { type: 'BalanceLimit', route: 'BalanceLimits', icon: IconSource.Bank, title: 'balanceLimitsListItemTitle' },
  { type: 'DepositLimit', route: 'DepositLimits', icon: IconSource.HandDeposit, title: 'depositLimitsListItemTitle' },
  {
    type: 'LoginSessionLimit',
    route: 'SessionLimits',
    icon: IconSource.TimerFlash,
    title: 'sessionLimitsListItemTitle',
  },
  { type: 'NetDepositLimit', route: 'NetDepositLimit', icon: IconSource.Wallet, title: 'netDepositLimitListItemTitle' },
] as const
const playingBreak = { route: 'PlayingBreak', icon: IconSource.ClockUser, title: 'playingBreakListItemTitle' } as const

/** The ways to stay in control: the limits that the player can have, and a break, which is always there. */
function ResponsibleGamingScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const tenantName = useTenantName()
  const { urlIdentifier, context } = useConfiguration().data?.responsibleGaming ?? {}

  return (
    <SafeAreaScrollView>
      <LimitColumn>
        <Typography.Subtitle1>{t('profile.responsibleGaming.caption', { tenantName })}</Typography.Subtitle1>
        {!!urlIdentifier && (
          <Link
            typeStyle="subtitle2"
            style={styles.link}
            onPress={() =>
              navigation.navigate('Root', {
                urlIdentifier,
                ...(context && { context: context as NavigationContextKind }),
              })
            }
          >
            {t('profile.responsibleGaming.moreInfoLink')}
          </Link>
        )}
        <Card>
          <ReadContent
            read={useLimitConfigurationsRead()}
            loader={limits.map(({ type }) => (
              <View key={type} style={styles.loader}>
                <View style={styles.bar} />
              </View>
            ))}
            failure={{ containerStyle: styles.failure }}
          >
            {({ enabledLimitTypes = [] }) =>
              limits.filter(({ type }) => enabledLimitTypes.includes(type)).map(row => <Row key={row.type} {...row} />)
            }
          </ReadContent>
          <Row {...playingBreak} />
        </Card>
      </LimitColumn>
    </SafeAreaScrollView>
  )
}

function Row({ route, icon, title }: Omit<(typeof limits)[number], 'type'> | typeof playingBreak) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  return (
    <>
      <ListItem role="link" onPress={() => navigation.navigate(route)}>
        <ListItem.IconSvg source={icon} />
        <ListItem.Content title={t(`profile.responsibleGaming.${title}`)} />
        <ListItem.Chevron />
      </ListItem>
      {route !== playingBreak.route && <Divider />}
    </>
  )
}

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  link: { fontWeight: 'bold' },
  failure: { paddingVertical: gridSize(4) },
  loader: { padding: gridSize(2) },
  bar: { width: '50%', height: gridSize(2), borderRadius: radius.sm, backgroundColor: placeholder },
}))
