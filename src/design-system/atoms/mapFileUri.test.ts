import { mapFileUri } from './mapFileUri'

const optimised = (step: number) =>
  `https://pictures.example/?url=https%3A%2F%2Fcdn.example%2Fgame%201.png%3Fv%3D2&w=${step}&q=75`

// The phone of the tests has 2 pixels to a point.
test.each([
  { case: 'fits the step exactly', address: 'https://cdn.example/game 1.png?v=2', width: 32, result: optimised(64) },
  { case: 'needs the next step', address: 'https://cdn.example/game 1.png?v=2', width: 33, result: optimised(96) },
  { case: 'is wider than every step', address: 'https://cdn.example/a.png', width: 1921 },
  { case: 'has no width', address: 'https://cdn.example/a.png' },
  { case: 'lies elsewhere', address: 'https://other.example/a.png', width: 32 },
  { case: 'has no scheme', address: '//cdn.example/a.png', width: 32, result: 'https://cdn.example/a.png' },
])('a picture that $case', ({ address, width, result = address }) => {
  expect(mapFileUri(address, width)).toBe(result)
})
