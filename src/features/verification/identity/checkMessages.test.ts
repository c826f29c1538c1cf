import { readCheckinMessage, readVeridasMessage } from './checkMessages'

test.each([
  [
    { type: 'onComplete', data: { ocrData: { signed: 'jwt', resultUrl: 'https://check.example/1' } } },
    { type: 'completed', result: { jwt: 'jwt', resultUrl: 'https://check.example/1' } },
  ],
  [{ type: 'onComplete', data: { ocrData: { signed: 'jwt' } } }, { type: 'incomplete' }],
  [{ type: 'onComplete' }, { type: 'incomplete' }],
  [{ type: 'onCloseModule' }, { type: 'closed' }],
  [{ type: 'onStep' }, undefined],
  [null, undefined],
])('Checkin reports %j', (message, expected) => {
  expect(readCheckinMessage(JSON.stringify(message))).toEqual(expected)
})

test.each([
  ['{"code":"ProcessCompleted","type":"error"}', { type: 'completed' }],
  ['{"code":"ProcessCancelled","type":"info"}', { type: 'cancelled' }],
  ['{"code":"NoCamera","type":"error"}', { type: 'failed', code: 'NoCamera' }],
  ['{"code":"Step","type":"info"}', undefined],
  ['{"code":7,"type":"error"}', undefined],
  ['["ProcessCompleted"]', undefined],
  ['ready', undefined],
])('Veridas reports %s', (text, expected) => {
  expect(readVeridasMessage(text)).toEqual(expected)
})
