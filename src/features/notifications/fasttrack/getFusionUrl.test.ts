import { getFusionUrl } from './getFusionUrl'

test.each([
  ['https://crm.example', 'https://crm.example'],
  ['https://crm.example/api/?next=//other.example#end', 'https://crm.example/api'],
  ['http://localhost:4100/crm', 'http://localhost:4100/crm'],
  ['http://crm.example', undefined],
  ['http://localhost.other.example', undefined],
  ['https://player@crm.example', undefined],
  ['javascript:alert(1)', undefined],
  ['crm.example', undefined],
  ['', undefined],
])('%s gets the session at %s', (address, root) => expect(getFusionUrl(address)).toBe(root))
