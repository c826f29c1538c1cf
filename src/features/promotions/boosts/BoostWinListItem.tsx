import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { format } from '@/base/format/format'
import { formatPercentage } from '@/base/format/number'
import { useBoostTypeName } from '@/common/promotions/useBoostTypeName'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { ListItem } from '@/design-system/components/ListItem'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { BoostOverviewEntry } from '@/store/operations/boosts'
import { usePayoutTypeLabel } from '../details/usePayoutTypeLabel'

/** A finished boost with what it has won. */
export function BoostWinListItem({ boost }: { boost: BoostOverviewEntry }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { appLanguage } = useAppLanguage()
  const type = capitalize(useBoostTypeName(boost.boostType))
  const payoutType = usePayoutTypeLabel(boost.payoutType)
  const { id: boostId, payout = 0, hasBeenPaidOut } = boost.boostUserState ?? {}
  const boostName = boost.translatableName ? getTranslation(boost.translatableName, appLanguage) : boost.name
  const open = boostId ? () => navigation.navigate('BoostWinDetailsScreen', { boostId, boostName }) : undefined

  return (
    <ListItem disableGutters disabled={!open} role={open && 'button'} onPress={open}>
      <ListItem.Content title={boostName} caption={`${type} (${formatPercentage(boost.factor ?? 0, appLanguage)})`} />
      <View style={styles.payout}>
        <Typography.Display6 style={styles.amount}>{format(payout, appLanguage)}</Typography.Display6>
        {hasBeenPaidOut ? (
          <Typography.Subtitle2 type="secondary">{payoutType}</Typography.Subtitle2>
        ) : (
          <Stamp type="warning" label={t('profile.promotions.boosts.payoutPending')} />
        )}
      </View>
      {open && <ListItem.Chevron />}
    </ListItem>
  )
}

const styles = StyleSheet.create({ payout: { alignItems: 'flex-end' }, amount: { fontWeight: 'bold' } })
