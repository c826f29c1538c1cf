import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SafeAreaList } from './SafeAreaList'

test('a row whose size arrives after the list has become shorter breaks nothing', () => {
  const createList = (data: string[]) => <SafeAreaList data={data} renderItem={({ item }) => <Text>{item}</Text>} />
  render(createList(['first', 'second']))
  const { onLayout } = screen.getByText('second').parent!.parent!.props
  screen.rerender(createList(['first']))
  onLayout({ nativeEvent: { layout: { width: 10, height: 20 } } })
  expect(screen.queryByText('second')).not.toBeOnTheScreen()
})
