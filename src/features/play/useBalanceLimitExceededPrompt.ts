import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { FORM_SHEETS_ANIMATION_TIMEOUT } from '@/base/constants'
import { useBalanceLimitBlocksPlay } from '@/common/play/useBalanceLimitBlocksPlay'
import { useBalance } from '@/core/account/useBalance'
import { askForTurn } from '@/core/prompts/usePrompt'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useTranslation } from '@/i18n/useTranslation'

/** Tells the player once that the balance has grown over its limit, where that ends play, and leads to a withdrawal. */
export function useBalanceLimitExceededPrompt() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const screen = useOwnScreen()
  const isFocused = useIsFocused()
  const { isBalanceLimitBlockingPlayEnabled } = useBalanceLimitBlocksPlay()
  const { data: balance } = useBalance()
  const isExceeded = isBalanceLimitBlockingPlayEnabled && (balance?.amountOverBalanceLimit ?? 0) > 0
  const wasPrompted = useRef(false)

  const prompt = useEffectEvent(() =>
    navigation.navigate('AlertFormSheet', {
      title: t('games.playGame.balanceLimitExceededAlertTitle'),
      description: t('games.playGame.balanceLimitExceededAlertMessage'),
      confirmButtonText: t('games.playGame.balanceLimitExceededAlertConfirmButton'),
      // The alert closes first.
      onPressConfirm: () => {
        setTimeout(() => screen.replace('WithdrawalMethodSelection'), FORM_SHEETS_ANIMATION_TIMEOUT)
      },
    }),
  )
  useEffect(() => {
    if (!isExceeded) wasPrompted.current = false
    if (!isExceeded || !isFocused || wasPrompted.current) return undefined
    return askForTurn('balanceLimit', () => {
      wasPrompted.current = true
      prompt()
    })
  }, [isExceeded, isFocused])
}
