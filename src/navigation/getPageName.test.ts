import { getPageName } from './getPageName'

test.each([
  { title: 'Settings', before: 'Playing break', headings: [], name: 'Settings' },
  { title: 'Playing break', before: 'Playing break', headings: ['Playing break', 'Sure?'], name: 'Sure?' },
  { title: 'Withdraw', before: 'Withdraw', headings: [], name: '' },
  {
    title: 'Complete withdrawal',
    before: 'Withdraw',
    headings: ['Complete withdrawal?'],
    name: 'Complete withdrawal?',
  },
  { title: 'Withdraw', before: undefined, headings: ['Pending withdrawals'], name: 'Withdraw' },
  { title: undefined, before: 'Games', headings: ['Wins'], name: 'Wins' },
])('"$title" after "$before" with $headings is called "$name"', ({ title, before, headings, name }) => {
  expect(getPageName(title, before, headings)).toBe(name)
})
