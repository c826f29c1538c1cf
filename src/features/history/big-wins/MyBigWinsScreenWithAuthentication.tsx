import { useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { ReadList } from '@/common/reads/ReadList'
import { mapRead } from '@/core/reading/mapRead'
import type { Read } from '@/core/reading/Read'
import { useRefreshOnFocus } from '@/core/reading/useRefreshOnFocus'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import { Gap } from '@/design-system/atoms/Gap'
import { SegmentedControl } from '@/design-system/components/SegmentedControl'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetRecentUserTopWins, useGetUserSportsTopWins, useGetUserTopWins } from '@/store/api/account'
import type { UserBigWin, UserSportsWin } from '@/store/operations/account'
import { BigWinCard } from './BigWinCard'
import { SportsWinCard } from './SportsWinCard'

type Win = UserBigWin | UserSportsWin
type Tab = 'RecentWins' | 'TopWins' | 'SportsWins'

export const MyBigWinsScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <MyBigWinsScreen />
  </UserAuthenticationWrapper>
)

/** The player's own wins in games and bets. */
function MyBigWinsScreen() {
  const { t } = useTranslation()
  const settings = useConfigurationSettingsRead()
  const { gamesEnabled, sportsEnabled } = settings.data?.features ?? {}
  const [selectedIndex, setSelectedIndex] = useState(0)

  const tabs: { id: Tab; label: string }[] = [
    ...(gamesEnabled
      ? [
          { id: 'RecentWins' as const, label: t('profile.myBigWins.latestWinsTab') },
          { id: 'TopWins' as const, label: t('profile.myBigWins.myTopWinsTab') },
        ]
      : []),
    ...(sportsEnabled ? [{ id: 'SportsWins' as const, label: t('profile.myBigWins.sportsWinsTab') }] : []),
  ]
  const tab = tabs[selectedIndex]?.id
  // The records don't tell it where their game is missing.
  const isBigWin = (_: Win): _ is UserBigWin => tab !== 'SportsWins'
  const when = (id: Tab) => ({ query: { enabled: tab === id } })
  const reads: Record<Tab, Read<Win[]>> = {
    RecentWins: useGetRecentUserTopWins({}, when('RecentWins')),
    TopWins: useGetUserTopWins({}, when('TopWins')),
    SportsWins: useGetUserSportsTopWins({}, when('SportsWins')),
  }
  // A game may have ended above the list.
  useRefreshOnFocus(() => tab && reads[tab].refetch())

  return (
    <ReadList
      // Without games and sports there is no tab. The list is then empty once the settings have been read.
      read={tab ? reads[tab] : mapRead(settings, (): Win[] => [])}
      getId={({ timestamp, win, multiplier }) => [timestamp, win, multiplier].join('/')}
      renderItem={win => (
        <ContentColumn>{isBigWin(win) ? <BigWinCard win={win} /> : <SportsWinCard win={win} />}</ContentColumn>
      )}
      getItemType={win => (win && isBigWin(win) ? 'game' : 'sports')}
      empty={t('profile.myBigWins.emptyStateTitle')}
      header={
        tabs.length > 1 ? (
          <ContentColumn style={styles.tabs}>
            <SegmentedControl
              options={tabs.map(({ label }) => label)}
              selectedIndex={selectedIndex}
              onChange={setSelectedIndex}
            />
          </ContentColumn>
        ) : undefined
      }
      withCardSpacing={false}
      ItemSeparatorComponent={Gap}
    />
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ tabs: { marginBottom: gridSize(2) } }))
