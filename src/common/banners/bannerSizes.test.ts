import { getBandSize, getTileSize } from './bannerSizes'

test.each([
  ['VelmoraNL', { width: 390, height: 844 }, 136],
  ['VelmoraNL', { width: 800, height: 1000 }, 280],
  // Never more than a third of the window.
  ['VelmoraNL', { width: 1180, height: 820 }, 273],
  ['VelmoraNL', { width: 1366, height: 300 }, 100],
  ['Pellizo', { width: 390, height: 844 }, 219],
  ['Pellizo', { width: 1024, height: 1366 }, 260],
] as const)('the band of %s in %o is %d high', (tenant, window, height) => {
  expect(getBandSize(window, tenant)).toEqual({ width: window.width, height })
})

test.each([
  [
    { width: 320, height: 640 },
    { width: 238, height: 133 },
  ],
  [
    { width: 240, height: 640 },
    { width: 208, height: 117 },
  ],
  [
    { width: 1024, height: 768 },
    { width: 420, height: 236 },
  ],
  [
    { width: 844, height: 390 },
    { width: 231, height: 129 },
  ],
])('a tile in a window of %o', (window, tile) => {
  expect(getTileSize(window, 16)).toEqual(tile)
})
