import { Fragment } from 'react'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { ELoyaltyRank } from '@/base/enums'
import { useLoyaltyRankPromotionalConfiguration } from '@/common/loyalty/useLoyaltyRankPromotionalConfiguration'
import { useClubConfiguration } from '@/core/contentful/useClubConfiguration'
import { Divider } from '@/design-system/atoms/Divider'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { ListItem } from '@/design-system/components/ListItem'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

/** What a rank of the club gives, line by line. */
export function LoyaltyBenefits({ rank }: { rank: ELoyaltyRank }) {
  const { t } = useTranslation()
  const { loyaltyRankName, loyaltyRankIcon } = useLoyaltyRankPromotionalConfiguration(rank)
  const benefits = useClubConfiguration().data?.benefitsCollection?.items ?? []

  return (
    <View>
      <ListItem disableGutters disabled>
        <ListItem.Content title={t('promo.loyalty.ranks.rankListItemTitle')} />
        <Typography.Subtitle1 style={styles.value}>{loyaltyRankName}</Typography.Subtitle1>
        <ListItem.Image source={loyaltyRankIcon} size={24} />
      </ListItem>
      {benefits.map(
        (benefit, index) =>
          benefit && (
            <Fragment key={index}>
              <Divider />
              <ListItem disableGutters disabled>
                <ListItem.Content title={benefit.title ?? ''} />
                <BenefitValue value={benefit[rank.toLowerCase() as Lowercase<ELoyaltyRank>]} />
              </ListItem>
            </Fragment>
          ),
      )}
    </View>
  )
}

/** Editors write yes and no as "true" and "false", and anything else as players read it. */
function BenefitValue({ value }: { value?: string | null }) {
  const { icon } = useUnistyles().theme.color
  if (value === 'true') return <IconSvg source={IconSource.Check} color={icon['success-primary']} />
  if (value === 'false') return <IconSvg source={IconSource.XBold} color={icon['error-primary']} />
  return <Typography.Subtitle1 style={styles.value}>{value}</Typography.Subtitle1>
}

const styles = StyleSheet.create({ value: { flexShrink: 1, textAlign: 'right' } })
