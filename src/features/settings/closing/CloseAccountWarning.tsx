import { StackActions, useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { AccountPage } from '@/common/account/AccountPage'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

/** A step on the way to closing the account, and the way out of it until the account is being closed. */
export function CloseAccountWarning({ isClosing, children }: { isClosing?: boolean; children: ReactNode }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { color } = useUnistyles().theme
  return (
    <AccountPage>
      <Card enableGutters contentContainerStyle={styles.card}>
        <View style={styles.heading}>
          <IconSvg source={IconSource.WarningOctagon} color={color.icon['warning-primary']} />
          <Typography.Display5 role="heading" style={styles.title}>
            {t('profile.settings.closeAccount.subtitle')}
          </Typography.Display5>
        </View>
        {children}
      </Card>
      <Button
        type="tertiary"
        title={t('profile.settings.closeAccount.keepMyAccountOpenButton')}
        disabled={isClosing}
        onPress={() => navigation.dispatch(StackActions.popTo('SettingsOverview'))}
      />
    </AccountPage>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { gap: gridSize(2) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  title: { flex: 1, fontWeight: 'bold' },
}))
