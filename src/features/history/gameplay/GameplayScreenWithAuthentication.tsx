import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { SessionDetails } from '@/common/login-session/SessionDetails'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'
import { HistoryList } from '../HistoryList'
import { useHistoryRange } from '../useHistoryRange'
import { GameplayListItem } from './GameplayListItem'
import { GameplayListItemContentLoader } from './GameplayListItemContentLoader'
import { useGameplayHistory } from './useGameplayHistory'
import { useOpenGame } from './useOpenGame'

export const GameplayScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <GameplayScreen />
  </UserAuthenticationWrapper>
)

function GameplayScreen() {
  const { t } = useTranslation()
  const isBonusesEnabled = !!useConfigurationSettings()?.features.bonusesEnabled
  const range = useHistoryRange()
  const { opening, open } = useOpenGame()

  return (
    <HistoryList
      read={useGameplayHistory(range)}
      range={range}
      header={
        <View style={styles.header}>
          <SessionDetails showResponsibleGamingLink />
          <Typography.Display3 style={styles.title}>{t('profile.history.gameplayTitle')}</Typography.Display3>
        </View>
      }
      renderItem={activity => (
        <GameplayListItem
          gameActivity={activity}
          isBonusesEnabled={isBonusesEnabled}
          isOpening={activity === opening}
          onPress={open}
        />
      )}
      placeholder={<GameplayListItemContentLoader isBonusesEnabled={isBonusesEnabled} />}
      empty={t('profile.history.gameplayEmptyStateTitle')}
    />
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  header: { gap: gridSize(2), marginBottom: gridSize(2) },
  title: { fontWeight: 'bold' },
}))
