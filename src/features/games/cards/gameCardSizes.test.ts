import { getGameCardSize } from './gameCardSizes'

test.each([
  ['square', undefined, 390, 175, 175],
  ['', null, 390, 175, 175],
  ['hologram', 'gigantic', 390, 175, 175],
  ['circle', undefined, 390, 140, 140],
  ['titled-circle', undefined, 390, 175, 175],
  ['titled-classic', undefined, 390, 262.5, 175],
  ['square', 'extra-small', 767, 105, 105],
  ['horizontal', 'medium', 768, 320, 200],
  ['vertical', 'large', 1280, 285.714, 400],
  // Cards with a fixed size ignore the window and a named size, but a grid can set their width.
  ['titled-square', 'large', 1280, 155, 155],
  ['titled-horizontal', 171, 390, 171, 108.356],
  ['vertical', 171, 390, 171, 239.4],
  ['square', 0, 390, 0, 0],
  ['classic', 'large', 640, 175, 109.375],
  ['classic', undefined, 641, 240, 150],
  ['spotlight-star', undefined, 1023, 120, 170],
  ['spotlight-star', undefined, 1024, 230, 153],
])('%s of size %s in a window of %i is %d x %d', (variant, size, windowWidth, width, height) => {
  const card = getGameCardSize(variant, size, windowWidth)
  expect(card.width).toBeCloseTo(width, 2)
  expect(card.height).toBeCloseTo(height, 2)
})
