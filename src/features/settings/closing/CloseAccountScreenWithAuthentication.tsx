import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { brand } from '@/brands/brand'
import { AccountPage } from '@/common/account/AccountPage'
import { illustrationsDepositLimit, illustrationsPlayingBreak } from '@/common/assets'
import { useZendeskMessaging } from '@/common/support/useZendeskMessaging'
import { Button } from '@/design-system/atoms/Button'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

const tools = [
  {
    name: 'depositLimit',
    route: 'DepositLimits',
    picture: illustrationsDepositLimit,
    testID: 'DepositLimitCardButton',
  },
  { name: 'playingBreak', route: 'PlayingBreak', picture: illustrationsPlayingBreak, testID: undefined },
] as const

/** Before anything else, what may help more than closing the account. */
export function CloseAccountScreenWithAuthentication() {
  const { t } = useTranslation()
  return (
    <AccountPage>
      <Typography.Display5 role="heading" style={styles.bold}>
        {t('profile.settings.closeAccount.subtitle')}
      </Typography.Display5>
      <Typography.Display6>{t('profile.settings.closeAccount.description')}</Typography.Display6>
      {tools.map(tool => (
        <ToolCard key={tool.name} {...tool} />
      ))}
      {brand.isClosedBySupport ? <ContactSupportButton /> : <CloseAccountButton />}
    </AccountPage>
  )
}

function ToolCard({ name, route, picture, testID }: (typeof tools)[number]) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <Image source={picture} width={60} height={60} resizeMode="contain" style={styles.picture} />
      <Typography.Display4 style={styles.bold}>
        {t(`profile.settings.closeAccount.${name}CardTitle`)}
      </Typography.Display4>
      <Typography.Display6>{t(`profile.settings.closeAccount.${name}CardDescription`)}</Typography.Display6>
      <Button
        testID={testID}
        title={t(`profile.settings.closeAccount.${name}CardButton`)}
        onPress={() => navigation.navigate(route)}
      />
    </Card>
  )
}

function CloseAccountButton() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  return (
    <Button
      testID="CloseAccountButton"
      type="secondary"
      color="error"
      title={t('profile.settings.closeAccount.closeAccountButton')}
      onPress={() => navigation.navigate('CloseAccountInformation')}
    />
  )
}

function ContactSupportButton() {
  const { t } = useTranslation()
  const { hasZendesk, isInitialized, openZendeskMessagingView } = useZendeskMessaging()
  if (!hasZendesk) return null
  return (
    <Button
      type="secondary"
      color="error"
      iconLeft={IconSource.ChatText}
      title={t('profile.settings.closeAccount.contactSupportButton')}
      titleStyle={styles.long}
      loading={!isInitialized}
      onPress={openZendeskMessagingView}
    />
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  bold: { fontWeight: 'bold' },
  card: { gap: gridSize() },
  picture: { alignSelf: 'center' },
  long: { fontSize: 14 },
}))
