import { findBooked, type Payment } from './payments'

const payment = (startedAt: number, state: Payment['state'], amount = 20, ids?: number[]): Payment => ({
  startedAt,
  amount,
  past: { at: startedAt, ids },
  toldAt: startedAt,
  state,
})

test.each([
  { case: 'one that was made', payments: [payment(1, 'sent')], history: [20], booked: [1] },
  { case: 'another amount', payments: [payment(1, 'sent')], history: [50], booked: [] },
  { case: 'an older deposit', payments: [payment(1, 'sent', 20, [0])], history: [20], booked: [] },
  {
    case: 'an equal one was told long before',
    payments: [payment(1, 'told'), payment(9e6, 'sent')],
    history: [20],
    at: 9000,
    booked: [9e6],
  },
  { case: 'a deposit of the day before', payments: [payment(9e7, 'sent')], history: [20], booked: [] },
  { case: 'two sent, one made', payments: [payment(1, 'sent'), payment(2, 'sent')], history: [20], booked: [1] },
  {
    case: 'two sent, both made',
    payments: [payment(1, 'sent'), payment(2, 'sent')],
    history: [20, 20],
    booked: [1, 2],
  },
  { case: 'the second is known', payments: [payment(1, 'sent'), payment(2, 'told')], history: [20], booked: [] },
  {
    case: 'the first is known',
    payments: [payment(1, 'told'), payment(2, 'sent', 20, [0])],
    history: [20, 20],
    booked: [2],
  },
  { case: 'an open page', payments: [payment(1, 'open'), payment(2, 'sent')], history: [20], booked: [2] },
])('the history knows the payments $booked: $case', ({ payments, history, at = 0, booked }) => {
  const entries = history.map((balance, id) => ({ id, balance, timestamp: at })).reverse()
  expect(findBooked(payments, entries).map(({ startedAt }) => startedAt)).toEqual(booked)
})
