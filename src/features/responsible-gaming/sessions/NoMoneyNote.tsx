import { StyleSheet } from 'react-native-unistyles'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { Button } from '@/design-system/atoms/Button'
import { Note } from '@/design-system/components/Note'
import { useTranslation } from '@/i18n/useTranslation'

/** What can be played within a gaming session without money, and the way to a deposit for the rest. */
export function NoMoneyNote() {
  const { t } = useTranslation()
  // The game below stays, and asks for the session again after the deposit.
  const { replace } = useOwnScreen()
  const [freeSpinsName = ''] = usePromotionNames(['FreeSpins'])
  return (
    <Note
      variant="warning"
      title={t('actionSheets.lowBalanceDeposit.title')}
      description={t('actionSheets.gamingSession.noMoneyNote', { freeSpinsName })}
    >
      <Button
        mini
        color="warning"
        title={t('actionSheets.lowBalanceDeposit.repeatDepositButton')}
        onPress={() => replace('DepositMethodSelection')}
        style={styles.button}
      />
    </Note>
  )
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start' } })
