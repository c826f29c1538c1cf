import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Gap } from '@/design-system/atoms/Gap'
import { RefreshControl } from '@/design-system/atoms/RefreshControl'
import { SafeAreaList } from '@/design-system/atoms/SafeAreaList'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { FormSheetFlatList } from '@/design-system/components/FormSheetFlatList'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { ListItem } from '@/design-system/components/ListItem'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { Example } from './Example'
import { long } from './samples'

const rows = Array.from({ length: 200 }, (_, index) => `${index + 1}. ${long.title}`)

const Row = ({ title }: { title: string }) => (
  <Card>
    <ListItem>
      <ListItem.Content title={title} />
    </ListItem>
  </Card>
)

const Frame = ({ children }: { children: ReactNode }) => <View style={styles.frame}>{children}</View>

/** The places that hold a whole screen or sheet, each in a small frame. */
export function Containers() {
  const [isRefreshing, setIsRefreshing] = useState(false)
  const refreshControl = <RefreshControl refreshing={isRefreshing} onRefresh={() => setIsRefreshing(false)} />

  return (
    <Example name="SafeAreaScrollView, SafeAreaList, FormSheetScrollView, FormSheetFlatList">
      <Frame>
        <SafeAreaScrollView header={long.title} refreshControl={refreshControl}>
          {rows.slice(0, 9).map(row => (
            <Typography.Subtitle1 key={row}>{row}</Typography.Subtitle1>
          ))}
        </SafeAreaScrollView>
      </Frame>
      <Frame>
        <SafeAreaList
          withCardSpacing={false}
          data={rows}
          renderItem={({ item }) => <Row title={item} />}
          ItemSeparatorComponent={Gap}
        />
      </Frame>
      <Frame>
        <FormSheetScrollView
          background="main-primary"
          stickyHeader={<Typography.Display5 style={styles.pinned}>Stays at the top</Typography.Display5>}
        >
          <Typography.Subtitle1>{long.sentence}</Typography.Subtitle1>
        </FormSheetScrollView>
      </Frame>
      <Frame>
        <FormSheetFlatList
          data={rows.slice(0, 20)}
          renderItem={({ item }) => <Row title={item} />}
          stickyHeader={<Typography.Display5 style={styles.pinned}>Stays at the top</Typography.Display5>}
          ListHeaderComponent={<Typography.Subtitle1>{long.sentence}</Typography.Subtitle1>}
          ListFooterComponent={<Typography.Subtitle2>The end</Typography.Subtitle2>}
        />
      </Frame>
    </Example>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  frame: { width: 300, height: 400, overflow: 'hidden', borderWidth: 1, borderColor: color.border.primary },
  pinned: { padding: gridSize(), backgroundColor: color.surface.secondary },
}))
