import { getRowHeight } from './getRowHeight'
import { getCellType, getVariantAt } from './sliderCards'

const listVariants = (cards: Parameters<typeof getVariantAt>[0]) =>
  Array.from({ length: 5 }, (_, index) => getVariantAt(cards, index)).join(' ')

test.each([
  [['circle', 'vertical'], false, 'circle vertical vertical vertical vertical'],
  [['circle', 'vertical'], true, 'circle vertical circle vertical circle'],
  [['circle', null, 'vertical'], false, 'circle vertical vertical vertical vertical'],
  [['circle', null], true, 'circle square circle square circle'],
  [[], true, 'square square square square square'],
  [null, false, 'square square square square square'],
])('the template %j, repeated: %s, gives %s', (template, repeatTemplate, variants) => {
  expect(listVariants({ template, repeatTemplate })).toBe(variants)
})

test('cells of different shapes, placeholders and numbers are recycled apart', () => {
  const cards = { template: ['number-square', 'circle'], repeatTemplate: true }
  const types = [0, 1, 2, 10, 12].map(index => getCellType({ id: 7 }, index, cards))
  expect(types).toEqual(['number-square-0', 'circle', 'number-square-2', 'number-square', 'number-square'])
  expect(getCellType(undefined, 1, cards)).toBe('circle-content-loader')
})

test('a row is as high as the highest card that it will show', () => {
  const template = ['spotlight-square', 'spotlight-vertical', 'titled-vertical']
  expect([1, 2, 12].map(length => getRowHeight({ template }, length, 390))).toEqual([136, 186, 272])
})
