import { useNavigation } from '@react-navigation/native'
import { capitalize } from '@/base/format/capitalize'
import { MenuRow } from '@/common/layout/MenuRow'
import { PromotionNamesRow } from '@/common/promotions/PromotionNamesRow'
import { usePromotionConfigurations } from '@/common/promotions/usePromotionConfigurations'
import { usePromotionCounts } from '@/common/promotions/usePromotionCounts'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import { getExploreEntries } from './exploreEntries'
import { GameMenuCard } from './GameMenuCard'

/** Leads to the player's promotions and to other games, while the game goes on beneath. */
export function ExploreCard() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const enabled = useAuthStore(state => state.auth.isLoggedIn)
  const isAllowed = useAuthenticatedStartup({ enabled })?.allowedToReceivePromotions?.isAllowed
  const counts = usePromotionCounts({ enabled })
  const features = useConfigurationSettings()?.features
  const hasNames = !!usePromotionConfigurations()
  const [boosts = '', missions = '', cashbacks = ''] = usePromotionNames([
    'BoostsName',
    'MissionsName',
    'CashbacksName',
  ])
  const titles = {
    BonusesListItem: t('games.widget.playthroughBonusesListItemTitle'),
    BoostListItem: capitalize(boosts),
    CashbackListItem: capitalize(cashbacks),
    GamesListItem: t('games.widget.gamesListItemTitle'),
    MissionsListItem: capitalize(missions),
  }

  return (
    <GameMenuCard title={t('games.widget.exploreCardTitle')}>
      {getExploreEntries({ isAllowed, features, counts }).map(
        ({ id, route, icon, count, isShown }) =>
          isShown &&
          (hasNames || titles[id]) && (
            <MenuRow
              key={id}
              testID={id}
              icon={icon}
              title={titles[id]}
              badge={count ? String(count) : undefined}
              onPress={() => navigation.navigate(route)}
            />
          ),
      )}
      {isAllowed && <PromotionNamesRow />}
    </GameMenuCard>
  )
}
