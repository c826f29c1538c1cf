import { StyleSheet } from 'react-native-unistyles'
import { formatNumber } from '@/base/format/number'
import { useMethodLogo } from '@/common/payments/useMethodLogo'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { Button } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'
import { ListItem } from '@/design-system/components/ListItem'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { WithdrawalMethod } from '../methods/findMethod'
import { useWithdrawalMethodTexts } from '../methods/useWithdrawalMethodTexts'

/** The method that a withdrawal is made by, with what it costs or how often it may be used. */
export function WithdrawalMethodCard({ method }: { method: WithdrawalMethod }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { close } = useOwnScreen()
  const { title } = useWithdrawalMethodTexts(method)
  const logo = useMethodLogo(method)
  const { fee, maximumDailyUses, dailyUsesLeft } = method
  const caption = fee
    ? t('profile.withdraw.withdrawalFeeCaption', { fee: formatNumber(fee, appLanguage) })
    : maximumDailyUses && dailyUsesLeft !== undefined
      ? t('profile.withdraw.dailyUsesCaption', { maximumDailyUses, dailyUsesLeft })
      : undefined

  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <Card.Title>{t('profile.withdraw.withdrawalMethodHeader')}</Card.Title>
      <ListItem disableGutters accessible={false} style={styles.row}>
        {logo && <ListItem.Image {...logo} />}
        <ListItem.Content title={title} caption={caption} style={styles.texts} />
        <Button
          mini
          type="secondary"
          iconLeft={IconSource.ArrowCounterClockwise}
          title={t('profile.withdraw.changeMethodButton')}
          onPress={close}
        />
      </ListItem>
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // The row brings room of its own.
  card: { paddingBottom: gridSize(0.5) },
  // On a narrow phone the button moves below the name.
  row: { flexWrap: 'wrap' },
  texts: { minWidth: gridSize(13) },
}))
