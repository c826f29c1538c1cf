import { getBandSize, getTileSize } from './bannerSizes'

test.each([
  ['VelmoraNL', { width: 390, height: 844 }, 136],
  ['VelmoraNL', { width: 800, height: 800 }, 280],
  ['VelmoraNL', { width: 1366, height: 300 }, 175],
  ['Pellizo', { width: 390, height: 844 }, 219],
  ['Pellizo', { width: 1024, height: 768 }, 260],
] as const)('the band of %s in %o is %d high', (tenant, window, height) => {
  expect(getBandSize(window, tenant)).toEqual({ width: window.width, height })
})

test.each([
  [320, { width: 238, height: 133 }],
  [240, { width: 208, height: 117 }],
  [1024, { width: 420, height: 236 }],
])('a tile in a window of %d points', (width, tile) => {
  expect(getTileSize(width, 16)).toEqual(tile)
})
