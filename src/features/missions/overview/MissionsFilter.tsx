import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { TagGroup } from '@/design-system/components/TagGroup'
import { useTranslation } from '@/i18n/useTranslation'

type MissionsFilterProps = { statuses: string[]; onChange: (statuses: string[]) => void }

/** Narrows the missions down by status. */
export function MissionsFilter({ statuses, onChange }: MissionsFilterProps) {
  const { t } = useTranslation()
  const [missionsFeatureName = ''] = usePromotionNames(['MissionsName'])
  return (
    <TagGroup
      selectedIds={statuses}
      onSelectionChange={onChange}
      items={[
        { id: 'Active', label: t('profile.promotions.missions.activeMissionsFilter', { missionsFeatureName }) },
        { id: 'Scheduled', label: t('profile.promotions.missions.upcomingMissionsFilter') },
        { id: 'Claimed', label: t('profile.promotions.missions.completedMissionsFilter') },
      ]}
    />
  )
}
