import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { PromotionPicture } from '@/common/promotions/cards/PromotionPicture'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { ActionBundleAction } from '@/store/operations/action-bundles'
import { BANNER_ASPECT_RATIO } from './bundleRules'
import { useActionSubTypeLabel } from './useActionSubTypeLabel'

/** A reward's picture, if it has one. */
export function PromotionBundleBanner({ action }: { action: ActionBundleAction }) {
  const picture = action.images?.imageItems?.[0]
  if (!picture?.imageSourcePath) return null
  return <PromotionPicture image={picture.imageSourcePath} thumbHash={picture.thumbHash} style={styles.banner} />
}

/** A reward with its name and kinds; what marks it as picked stands in front of the name. */
export function PromotionBundleReward({ action, children }: { action: ActionBundleAction; children?: ReactNode }) {
  const { appLanguage } = useAppLanguage()
  const getLabel = useActionSubTypeLabel()
  const labels = (action.actionSubTypes ?? []).map(getLabel).filter(label => !!label) as string[]

  return (
    <>
      <PromotionBundleBanner action={action} />
      <View style={styles.row}>
        {children}
        <Typography.Subtitle1 numberOfLines={2} style={styles.name}>
          {getTranslation(action.name, appLanguage)}
        </Typography.Subtitle1>
        {!!labels.length && (
          <View style={styles.stamps}>
            {labels.map((label, index) => (
              <Stamp key={`${label}-${index}`} type="neutral" label={capitalize(label)} />
            ))}
          </View>
        )}
      </View>
    </>
  )
}

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  banner: { aspectRatio: BANNER_ASPECT_RATIO, borderRadius: radius.brand },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  name: { flex: 1, fontWeight: 'bold' },
  stamps: { flexShrink: 1, maxWidth: '50%', alignItems: 'flex-end', gap: gridSize(0.5) },
}))
