import { createContext, runInContext } from 'node:vm'
import { buildOwnerScript } from './buildOwnerScript'

function createStorage() {
  const values = new Map<string, string>()
  return {
    getItem: (key: string) => values.get(key) ?? null,
    setItem: (key: string, value: string) => void values.set(key, value),
    clear: () => values.clear(),
  }
}

test.each([
  { last: '', next: '7', isKept: true },
  { last: '7', next: '7', isKept: true },
  { last: '7', next: undefined, isKept: true },
  { last: '7', next: '', isKept: false },
  { last: '7', next: '8', isKept: false },
])('bets of player "$last" are kept for player "$next": $isKept', ({ last, next, isKept }) => {
  const localStorage = createStorage()
  const page = createContext({ localStorage, sessionStorage: createStorage() })
  runInContext(buildOwnerScript(last), page)
  localStorage.setItem('slip', 'a bet')
  runInContext(buildOwnerScript(next), page)
  expect(localStorage.getItem('slip')).toBe(isKept ? 'a bet' : null)
})
