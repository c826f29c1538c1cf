import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { FormSheetFlatList } from './FormSheetFlatList'

const parts = {
  ListHeaderComponent: <Text>header</Text>,
  ListEmptyComponent: () => <Text>empty</Text>,
  ListFooterComponent: <Text>footer</Text>,
}
const stickyHeader = <Text>pinned</Text>

test.each([
  { data: ['a', 'b'], props: parts, shown: ['header', '0a', '1b', 'footer'] },
  { data: ['a', 'b'], props: { ...parts, stickyHeader }, shown: ['pinned', 'header', '0a', '1b', 'footer'] },
  { data: [], props: { ...parts, stickyHeader }, shown: ['pinned', 'header', 'empty', 'footer'] },
  { data: [], props: parts, shown: ['header', 'empty', 'footer'] },
])('draws $shown', ({ data, props, shown }) => {
  render(
    <FormSheetFlatList {...props} data={data} renderItem={({ item, index }) => <Text>{`${index}${item}`}</Text>} />,
  )
  expect(screen.getAllByText(/./).map(text => [text.props.children].flat().join(''))).toEqual(shown)
})
