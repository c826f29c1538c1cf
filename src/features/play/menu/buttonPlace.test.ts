import { getBounds, holdWithin, isWithin } from './buttonPlace'

const bounds = getBounds({ width: 400, height: 800 }, 40)

test.each([
  { place: { x: -16, y: 16 }, held: { x: -16, y: 16 } },
  { place: { x: -360, y: 760 }, held: { x: -360, y: 760 } },
  { place: { x: -361, y: 761 }, held: { x: -360, y: 760 } },
  { place: { x: 10, y: -1 }, held: { x: 0, y: 0 } },
])('a button at $place.x, $place.y stays at $held.x, $held.y', ({ place, held }) => {
  expect(holdWithin(place, bounds)).toEqual(held)
  expect(isWithin(place, bounds)).toBe(place.x === held.x && place.y === held.y)
})
