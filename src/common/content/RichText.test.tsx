import { fireEvent, render, screen } from '@testing-library/react-native'
import type { RichTextNode } from '@/core/contentful/RichTextNode'
import { RichText } from './RichText'

const mockOpenLink = jest.fn()
jest.mock('@/core/links/useOpenLink', () => ({ useOpenLink: () => mockOpenLink }))
jest.mock('./useContentfulLink', () => ({ useContentfulLink: () => jest.fn() }))

const node = (nodeType: string, content: RichTextNode[] = [], data = {}): RichTextNode => ({ nodeType, content, data })
const text = (value: string): RichTextNode => ({ nodeType: 'text', value, marks: [] })
const item = (...content: RichTextNode[]) => node('list-item', content)
const line = (value: string) => node('paragraph', [text(value)])
const embed = (id: string) => node('embedded-entry-block', [], { target: { sys: { id } } })
const draw = (...content: RichTextNode[]) => render(<RichText document={node('document', content)} />)

test('a list numbers its items, and a list inside one of them begins again', () => {
  draw(
    node('ordered-list', [
      item(line('a')),
      item(line('b'), node('ordered-list', [item(line('c'))])),
      item(node('unordered-list', [item(line('d'))])),
    ]),
  )
  expect(screen.getAllByText(/^(\d\.|•)$/).map(({ props }) => props.children)).toEqual(['1.', '2.', '1.', '3.', '•'])
})

test('a link opens its address; one without leads nowhere', () => {
  draw(
    node('paragraph', [
      text('see '),
      node('hyperlink', [text('limits')], { uri: 'https://www.brand.example/limits' }),
      node('hyperlink', [text('nothing')]),
    ]),
  )
  fireEvent.press(screen.getByText('nothing'))
  fireEvent.press(screen.getByText('limits'))
  expect(mockOpenLink.mock.calls).toEqual([['https://www.brand.example/limits']])
})

test('what the app cannot draw leaves the rest in one piece', () => {
  const entries = {
    block: [
      null,
      { sys: { id: 'widget' }, __typename: 'SportbookWidget' },
      { sys: { id: 'button' }, __typename: 'CallToAction', buttonText: 'Play', variant: null, link: null },
    ],
  }
  const content = [
    node('paragraph', [text('be'), node('footnote', [text('?')]), text('fore')]),
    ...['widget', 'gone', 'button'].map(embed),
    node('chart', [line('hidden')]),
  ]
  render(<RichText document={node('document', content)} entries={entries} />)
  expect(screen.getByText('before')).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Play' })).toBeOnTheScreen()
  expect(screen.queryByText(/hidden|\?/)).toBeNull()
})
