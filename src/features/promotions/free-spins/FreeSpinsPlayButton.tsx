import { useNavigation } from '@react-navigation/native'
import { usePlayGame } from '@/common/play/usePlayGame'
import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { Button } from '@/design-system/atoms/Button'
import { openGame } from '@/features/games/info/openGame'
import { useTranslation } from '@/i18n/useTranslation'
import type { FreeSpinsAward } from '@/store/operations/free-spins'

/** Leads to the award's game, or to the games of which the player picks one. */
export function FreeSpinsPlayButton({ freeSpin: { game, contentFilter } }: { freeSpin: FreeSpinsAward }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const guard = usePromotionFrozenGuard()
  const { playGame } = usePlayGame(game)

  function play() {
    if (contentFilter) navigation.navigate('EligibleGamesFormSheet', { contentFilterId: contentFilter.id })
    else playGame(() => openGame({ studioUrlName: game?.gameStudio?.urlName ?? '', gameUrlName: game?.urlName ?? '' }))
  }
  return <Button title={t('profile.promotions.freeSpins.playNowButton')} onPress={() => guard(play)} />
}
