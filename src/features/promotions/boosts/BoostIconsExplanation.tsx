import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { BoostAssets, ResourceType } from '@/core/contentful/resourceKeys'
import { useContentfulResourceByCodename } from '@/core/contentful/useContentfulResourceByCodename'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

/** What the icons on boost cards mean. */
export function BoostIconsExplanation() {
  const { t } = useTranslation()
  const [boostFeatureName = ''] = usePromotionNames(['BoostName'])
  const { data: assets } = useContentfulResourceByCodename({ codename: ResourceType.Boost })
  const rewardIcon = assets[BoostAssets.MaxPayoutRewardIcon]?.asset

  return (
    <View style={styles.column}>
      <Explanation
        icon={<IconSvg source={IconSource.FastTimerClock} />}
        label={t('profile.promotions.boosts.earlyMaxPayoutLabel')}
        description={t('profile.promotions.boosts.earlyMaxPayoutDescription', { boostFeatureName })}
      />
      {rewardIcon && (
        <Explanation
          icon={<Image source={{ uri: rewardIcon }} width={24} height={24} resizeMode="contain" />}
          label={t('profile.promotions.boosts.maxPayoutRewardLabel')}
          description={t('profile.promotions.boosts.maxPayoutRewardDescription', { boostFeatureName })}
        />
      )}
    </View>
  )
}

const Explanation = ({ icon, label, description }: { icon: ReactNode; label: string; description: string }) => (
  <View style={styles.explanation}>
    <View style={styles.heading}>
      {icon}
      <Typography.Subtitle1 style={styles.label}>{label}</Typography.Subtitle1>
    </View>
    <Typography.Subtitle1 type="secondary">{description}</Typography.Subtitle1>
  </View>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { gap: gridSize(2) },
  explanation: { gap: gridSize(0.5) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  label: { flexShrink: 1, fontWeight: 'bold' },
}))
