import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Text } from '@/design-system/atoms/Text'
import { useTranslation } from '@/i18n/useTranslation'
import type { ClaimableDepositBonus } from '@/store/operations/bonuses'

/** The name of a bonus, and whether it counts for sport, the casino or both. */
export function DepositBonusTitle({ name, contentType }: Pick<ClaimableDepositBonus, 'name' | 'contentType'>) {
  const { t } = useTranslation()
  return (
    <View style={styles.row}>
      <Text.H6 role="heading" numberOfLines={2} style={styles.name}>
        {name}
      </Text.H6>
      {(contentType === 'All' || contentType === 'Sports') && (
        <Stamp type="info" label={t('common.contentType.sportStampLabel')} />
      )}
      {contentType !== 'Sports' && <Stamp type="info" label={t('common.contentType.casinoStampLabel')} />}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  name: { flex: 1 },
}))
