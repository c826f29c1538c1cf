import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { brand } from '@/brands/brand'
import { DateCountDownLabel } from '@/common/promotions/countdown/DateCountDownLabel'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { IconButton } from '@/design-system/atoms/IconButton'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { getTranslation } from '@/store/helpers/getTranslation'
import { getProgressLabel } from '../missionRules'
import { MissionRive } from '../rive/MissionRive'
import { useCancelMission } from '../useCancelMission'

type MissionCollapsableItemProps = {
  mission: BoosterPackMissionEntry
  /** Starts open. */
  autoPlay: boolean
  getIsDragging: () => boolean
}

/** A mission of the old list. Its animation exists only while it is open, and then begins anew. */
export function MissionCollapsableItem({ mission, autoPlay, getIsDragging }: MissionCollapsableItemProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  const [missionFeatureName = ''] = usePromotionNames(['MissionName'])
  const [isOpen, setIsOpen] = useState(autoPlay)
  const { cancelMission, isPending } = useCancelMission(mission)
  const name = getTranslation(mission.nameTranslations, appLanguage)

  return (
    <Card enableGutters>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Typography.Subtitle1 style={styles.name}>{`${name} (${getProgressLabel(mission)})`}</Typography.Subtitle1>
          {!!mission.endDate && <DateCountDownLabel date={mission.endDate} />}
        </View>
        {brand.canCancelMissions && (
          <IconButton
            source={IconSource.Trash}
            accessibilityLabel={t('profile.promotions.missions.cancelMissionButton', { missionFeatureName })}
            loading={isPending}
            onPress={cancelMission}
          />
        )}
        <IconButton
          source={isOpen ? IconSource.CaretUp : IconSource.CaretDown}
          accessibilityLabel={name}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
        />
      </View>
      {isOpen && (
        <View style={[styles.animation, { height: height - top - bottom }]}>
          <MissionRive mission={mission} getIsDragging={getIsDragging} />
        </View>
      )}
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  texts: { flex: 1 },
  name: { fontWeight: 'bold' },
  animation: { marginTop: gridSize(2) },
}))
