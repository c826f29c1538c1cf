import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { EntryBoundary } from './EntryBoundary'

type Entry = { title: string | null }
const Row = ({ title }: Entry) => <Text>{title!.toUpperCase()}</Text>
const draw = (entries: Entry[]) => (
  <>
    {entries.map((entry, index) => (
      <EntryBoundary key={index} entry={entry}>
        <Row {...entry} />
      </EntryBoundary>
    ))}
  </>
)
const getTitles = () => screen.getAllByText(/./).map(({ children }) => children.join(''))

test('an entry that cannot be drawn leaves only its place, until editors have mended it', () => {
  jest.spyOn(console, 'error').mockImplementation()
  const whole = { title: 'b' }
  const { rerender } = render(draw([{ title: null }, whole]))
  expect(getTitles()).toEqual(['B'])
  rerender(draw([{ title: 'a' }, whole]))
  expect(getTitles()).toEqual(['A', 'B'])
})
