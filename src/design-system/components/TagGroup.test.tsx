import { fireEvent, render, screen } from '@testing-library/react-native'
import { TagGroup } from './TagGroup'

const items = ['a', 'b', 'c'].map(id => ({ id, label: id }))

test.each([
  { mode: 'multiple', selectedIds: ['a', 'b'], pressed: 'c', next: ['a', 'b', 'c'] },
  { mode: 'multiple', selectedIds: ['a', 'b'], pressed: 'a', next: ['b'] },
  { mode: 'single', selectedIds: ['a'], pressed: 'b', next: ['b'] },
  { mode: 'single', selectedIds: ['a'], pressed: 'a', next: [] },
  { mode: 'single', selectedIds: ['a'], pressed: 'a', next: undefined, disallowEmptySelection: true },
  { mode: 'none', selectedIds: ['a'], pressed: 'b', next: undefined },
] as const)('$mode: $pressed pressed with $selectedIds gives $next', ({ mode, pressed, next, ...props }) => {
  const onSelectionChange = jest.fn()
  render(<TagGroup {...props} items={items} selectionMode={mode} onSelectionChange={onSelectionChange} />)
  fireEvent.press(screen.getByText(pressed))
  expect(onSelectionChange.mock.calls).toEqual(next ? [[next]] : [])
})
