import { useNavigation } from '@react-navigation/native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { useGamblingHalls } from '@/core/contentful/useGamblingHalls'
import { Image } from '@/design-system/atoms/Image'
import { Card } from '@/design-system/components/Card'
import { ListItem } from '@/design-system/components/ListItem'
import { useContentfulImage } from '@/design-system/hooks/useContentfulImage'
import { useMarkerImage } from './useMarkerImage'

export type GamblingHall = NonNullable<ReturnType<typeof useGamblingHalls>['data']>[number]

export function LocationCard({ item, width }: { item: GamblingHall; width: number }) {
  const navigation = useNavigation()
  const { gridSize } = useUnistyles().theme.spacing
  const marker = useMarkerImage()(item.type)
  const picture = useContentfulImage(item.image?.url, { width })
  const open = () => navigation.navigate('LocationDetails', { id: item.gamblingHallId, title: item.name })

  return (
    // Screen readers meet the row below the picture instead.
    <Card accessible={false} role="none" onPress={open} style={styles.card}>
      {picture && <Image source={{ uri: picture }} width={width} height={gridSize(20)} style={styles.picture} />}
      <ListItem role="link" onPress={open}>
        {!!marker && <ListItem.Image source={{ uri: marker }} />}
        <ListItem.Content title={item.name} titleStyle={styles.name} caption={item.address ?? ''} />
        <ListItem.Chevron />
      </ListItem>
    </Card>
  )
}

const styles = StyleSheet.create(({ placeholder, spacing: { gridSize } }) => ({
  card: { flex: 1, margin: gridSize() },
  picture: { width: '100%', backgroundColor: placeholder },
  name: { fontWeight: 'bold' },
}))
