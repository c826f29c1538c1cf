import { getPhaseLines } from './getPhaseLines'

test.each([
  [['InconclusiveResult'], [/not a photocopy/]],
  [
    ['InconclusiveResult', 'UnclearImage'],
    [/could not reach a decision/, /image of your document is unclear/],
  ],
  [
    ['IdNumberMismatch', 'New', 'Unknown'],
    [/identification number does not match/, /^Something went wrong/],
  ],
])('%j', (errorMessages, expected) => {
  const lines = getPhaseLines(errorMessages)
  expect(lines).toEqual(expected.map(text => expect.stringMatching(text)))
})
