import { useRef } from 'react'
import { View } from 'react-native'
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable'
import { useUnistyles } from 'react-native-unistyles'
import { Header } from '@/design-system/atoms/Header'
import { IconButton } from '@/design-system/atoms/IconButton'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import { Accordion } from '@/design-system/components/Accordion'
import { Card } from '@/design-system/components/Card'
import { Grid } from '@/design-system/components/Grid'
import { List } from '@/design-system/components/List'
import { ListItem } from '@/design-system/components/ListItem'
import { SwipeableItem } from '@/design-system/components/SwipeableItem'
import { IconSource } from '@/design-system/icons'
import { Example } from './Example'
import { long } from './samples'

const THUMB_HASH = '1QcSHQRnh493V4dIh4eXh1h4kJUI'

export function Surfaces() {
  const { color, placeholder, radius } = useUnistyles().theme
  const row = useRef<SwipeableMethods>(null)
  const close = () => row.current?.close()

  return (
    <>
      <Example name="Card, List, ListItem" column>
        <Card enableGutters>
          <Card.Title>{long.title}</Card.Title>
          <List>
            <ListItem role="button">
              <ListItem.IconSvg source={IconSource.Bell} />
              <ListItem.Content title="Messages" badge="3" caption={`${long.sentence} ${long.sentenceBg}`} />
              <ListItem.Chevron />
            </ListItem>
            <ListItem role="button">
              <ListItem.Image source={{ uri: undefined }} thumbHash={THUMB_HASH} />
              <ListItem.Content title={`${long.title} ${long.bg}`} caption={long.sentence} numberOfLinesCaption={1} />
              <ListItem.Chevron />
            </ListItem>
          </List>
        </Card>
        <Card enableGutters onPress={() => {}}>
          <Typography.Display6>A card to press</Typography.Display6>
        </Card>
      </Example>
      <Example name="Accordion" column>
        <Accordion title={long.title} icon={IconSource.Bell}>
          <Typography.Subtitle1>{long.sentence}</Typography.Subtitle1>
        </Accordion>
      </Example>
      <Example name="Grid" column>
        <Grid minItemWidth={150}>
          {[1, 2, 3, 4, 5].map(number => (
            <Card key={number} enableGutters>
              <Typography.Display6>{number}</Typography.Display6>
            </Card>
          ))}
        </Grid>
      </Example>
      <Example name="SwipeableItem" column>
        <SwipeableItem
          ref={row}
          leftAction={{ icon: IconSource.EnvelopOpen, backgroundColor: color.surface['info-primary'], onSwipe: close }}
          rightAction={{
            icon: IconSource.Trash,
            tintColor: color.icon['error-tertiary'],
            backgroundColor: color.surface['error-primary'],
            borderRadius: radius.brand,
            onSwipe: close,
          }}
        >
          <Card enableGutters>
            <Typography.Display6>Swipe to either side</Typography.Display6>
          </Card>
        </SwipeableItem>
      </Example>
      <Example name="Header" column>
        <Header presentation="formSheet">
          <IconButton source={IconSource.CaretLeft} accessibilityLabel="Back" />
          <Typography.Display5 numberOfLines={1} style={{ flex: 1 }}>
            {long.title}
          </Typography.Display5>
          <IconButton source={IconSource.Close} accessibilityLabel="Close" />
        </Header>
      </Example>
      <Example name="Image">
        <Image source={{ uri: undefined }} thumbHash={THUMB_HASH} width={120} height={80} />
      </Example>
      <Example name="The theme's placeholder colour, while something loads">
        <View style={{ width: 120, height: 80, borderRadius: radius.brand, backgroundColor: placeholder }} />
      </Example>
    </>
  )
}
