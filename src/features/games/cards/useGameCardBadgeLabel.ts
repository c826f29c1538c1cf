import { config } from '@/brands/config'
import { useTranslation } from '@/i18n/useTranslation'
import type { GameV2 } from '@/store/operations/games'
import { getBadgeKey } from './gameCardBadges'

export function useGameCardBadgeLabel(game: GameV2) {
  const { t } = useTranslation()
  const key = getBadgeKey(game, config.TENANT_NAME)
  return key && t(key)
}
