import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import type { NavigationContextKind } from '@/base/NavigationContextKind'
import { InfoHeader } from '@/common/layout/InfoHeader'
import { Typography } from '@/design-system/atoms/Typography'

export type PromotionInfo = {
  description: string
  /** The page of the CMS that tells more. */
  page?: { urlIdentifier: string | null; context: string | null } | null
}

/** What a kind of promotion is about, with a button that explains it. */
export function PromotionScreenHeader({ title, info }: { title: string; info?: PromotionInfo }) {
  const navigation = useNavigation()
  if (!info)
    return (
      <Typography.Display3 role="heading" style={styles.title}>
        {title}
      </Typography.Display3>
    )

  const { description, page } = info
  const urlIdentifier = page?.urlIdentifier ?? undefined
  const context = (page?.context ?? undefined) as NavigationContextKind | undefined
  const onPressMoreInfo = urlIdentifier ? () => navigation.navigate('Root', { urlIdentifier, context }) : undefined
  return (
    <InfoHeader
      header={title}
      onPressInfo={() => navigation.navigate('PromotionInfoFormSheet', { title, description, onPressMoreInfo })}
    />
  )
}

const styles = StyleSheet.create({ title: { fontWeight: 'bold' } })
