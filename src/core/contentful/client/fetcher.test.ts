import { config } from '@/brands/config'
import { ContentfulResourceByCodenameDocument } from '../documents'
import { fetcher } from './fetcher'

const warn = jest.spyOn(console, 'warn').mockImplementation()
const send = jest.spyOn(globalThis, 'fetch')
const read = fetcher(ContentfulResourceByCodenameDocument, { codename: 'a\\n  b' })

beforeEach(() => warn.mockClear())

const answer = (body: unknown, { status = 200, cost = '5000' } = {}) =>
  send.mockResolvedValueOnce(
    new Response(typeof body === 'string' ? body : JSON.stringify(body), {
      status,
      headers: { 'x-contentful-graphql-query-cost': cost },
    }),
  )

const data = { resourcesCollection: null }
const unresolvable = { message: 'gone', extensions: { contentful: { code: 'UNRESOLVABLE_LINK' } } }
const tooComplex = { message: 'no', extensions: { contentful: { code: 'TOO_COMPLEX_QUERY' } } }
const label = 'query ContentfulResourceByCodename'

test.each([
  { case: 'an empty list of errors', body: { data, errors: [] }, warnings: [] },
  {
    case: 'unresolvable links',
    body: { data, errors: [unresolvable, unresolvable] },
    warnings: [[200, `${label} contains unresolvable links`, JSON.stringify([unresolvable, unresolvable])]],
  },
  { case: 'a high cost', body: { data }, cost: '5001', warnings: [[`${label} exceeded cost warning limit: 5001`]] },
  { case: 'a cost that is no number', body: { data }, cost: 'unknown', warnings: [] },
])('an answer with $case is used', async ({ body, cost, warnings }) => {
  answer(body, { cost })
  await expect(read()).resolves.toEqual(data)
  expect(warn.mock.calls).toEqual(warnings.map(values => ['[✨ CMS]', ...values]))
})

test.each([
  { case: 'only unresolvable links', body: { data: null, errors: [unresolvable] }, message: /^\[.*UNRESOLVABLE_LINK/ },
  { case: 'another error beside its data', body: { data, errors: [unresolvable, tooComplex] }, message: /TOO_COMPLEX/ },
  { case: 'neither data nor errors', body: { message: 'Bad gateway' }, message: /no data/ },
])('an answer with $case fails, so that it replaces nothing', async ({ body, message }) => {
  answer(body, { status: 502 })
  await expect(read()).rejects.toThrow(message)
  expect(warn).toHaveBeenCalledWith('[✨ CMS]', 502, `${label} failed`, expect.any(String))
})

test('an answer that is not JSON fails', async () => {
  answer('<html>')
  await expect(read()).rejects.toThrow('not valid JSON')
})

test('the request folds the document, adds the tenant and leaves values alone', async () => {
  jest.replaceProperty(config as { CONTENTFUL_TAG: string }, 'CONTENTFUL_TAG', 'brand')
  answer({ data })
  await read()
  const { query, variables } = JSON.parse(send.mock.lastCall![1]!.body as string)
  expect(query).toMatch(/^query ContentfulResourceByCodename\(\S/)
  expect(query).not.toMatch(/\s{2}|\n/)
  expect(variables).toEqual({ tag: 'brand', codename: 'a\\n  b' })

  answer({ data })
  await fetcher(ContentfulResourceByCodenameDocument, { tag: 'hub' })()
  expect(JSON.parse(send.mock.lastCall![1]!.body as string).variables).toEqual({ tag: 'hub' })
})

test('a read that gets no answer fails in the end', async () => {
  jest.useFakeTimers()
  send.mockReturnValueOnce(new Promise(() => {}))
  const outcome = read().catch(String)
  await jest.advanceTimersByTimeAsync(60_000)
  expect(await outcome).toContain('got no answer')
  jest.useRealTimers()
})
