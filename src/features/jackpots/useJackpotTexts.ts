import { format } from '@/base/format/format'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { findTextGroup, useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { OperatorJackpotInstance } from '@/store/operations/operator-jackpots'
import { getCountdown, getJackpotHeading, isComingSoon, isDroppingSoon } from './jackpotRules'

/** What the tiles and the board say about a jackpot at a moment in milliseconds. */
export function useJackpotTexts() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const tenantName = useConfiguration().data?.title ?? ''

  const findTexts = ({ type }: OperatorJackpotInstance) =>
    findTextGroup('games.operatorJackpot.operatorJackpotType', type)
  const getTarget = ({ type, targetV2 = 0 }: OperatorJackpotInstance) =>
    type === 'mustDrop' ? format(targetV2, appLanguage) : ''
  const getName = ({ translatableName }: OperatorJackpotInstance) => getTranslation(translatableName, appLanguage)

  /** When the jackpot drops, or that it has yet to start. */
  function getCaption(jackpot: OperatorJackpotInstance, now: number) {
    if (isComingSoon(jackpot, now)) return t('games.operatorJackpot.comingSoon')
    if (isDroppingSoon(jackpot, now)) return t('games.operatorJackpot.droppingSoon')
    const texts = findTexts(jackpot)
    if (!texts) return ''
    const [remainingHours = '', remainingMinutes = '', remainingSeconds = ''] = getCountdown(
      jackpot.targetV2 ?? 0,
      now,
    ).split(':')
    return t(`${texts}.caption`, {
      target: getTarget(jackpot),
      remainingHours,
      remainingMinutes,
      remainingSeconds,
    })
  }

  function getInformation(jackpot: OperatorJackpotInstance, jackpotTypeName = '') {
    const texts = findTexts(jackpot)
    const values = { jackpotName: getName(jackpot), jackpotTypeName, tenantName, target: getTarget(jackpot) }
    return texts ? t(`${texts}.informationText`, values).trim() : ''
  }

  const getHeading = (jackpot: OperatorJackpotInstance, now: number) => getJackpotHeading(jackpot, now, appLanguage)

  return { getCaption, getHeading, getInformation, getName }
}
