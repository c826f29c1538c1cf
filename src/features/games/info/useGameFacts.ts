import { format } from '@/base/format/format'
import { formatPercentage } from '@/base/format/number'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { GameActiveConfiguration } from '@/store'

/** What is known of a game's odds and stakes, in the player's words. Only the smallest stake may be 0. */
export function useGameFacts(configuration?: GameActiveConfiguration | null) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { rtp, volatility, minBet, maxMultiplier, paylines } = configuration ?? {}

  const additionalFacts = [
    typeof minBet === 'number' && t('actionSheets.gameInfo.minBetLabel', { minBet: format(minBet, appLanguage) }),
    !!maxMultiplier && t('actionSheets.gameInfo.maxWinLabel', { maxMultiplier: `${maxMultiplier}x` }),
    !!paylines && t('actionSheets.gameInfo.winLinesLabel', { paylines }),
  ]
  return {
    rtp: rtp ? t('actionSheets.gameInfo.rtpLabel', { rtp: formatPercentage(rtp / 100, appLanguage) }) : undefined,
    volatility,
    additionalFacts: additionalFacts.filter(label => label !== false),
  }
}
