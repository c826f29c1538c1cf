import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { useToasts } from '@/design-system/toasts/useToasts'
import { tellLoginEnd } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import { createTwinHandle, type Stage } from '@/platform/rive-twin/createTwinHandle'
import type { RiveTwinFile } from '@/platform/rive-twin/RiveTwin.types'
import type { RiveViewProps } from '@/platform/RiveView.types'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { getGetBoosterPackTokenQueryKey } from '@/store/api/booster-packs'
import { createCache, inCache } from '@/store/inCache'
import { BoosterPackAnimation } from './BoosterPackAnimation'

const mockFiles: Record<string, RiveTwinFile> = {
  bound: {
    viewModel: {
      enums: { language: ['EN', 'FR', 'NL'] },
      numbers: { rankIndex: 0, resultIndex: -1 },
      booleans: { canPlay: false, serverResponded: false, canViewPrize: false, isStarted: false },
      triggers: ['playClicked', 'startPlay', 'viewPrizeClicked'],
    },
    reactions: { startPlay: { isStarted: true } },
    look: {},
  },
  classic: {
    nestedArtboard: 'ChildArtboard',
    inputs: {
      numbers: { langIndex: 0, ResultIndex: -1 },
      booleans: { AllowedToPlay: false, ReceivedServerResponse: false, redirectAvailable: false, isStarted: false },
      triggers: ['StartPlay'],
    },
    reactions: { StartPlay: { isStarted: true } },
    look: {},
  },
}
let mockStage: Stage
const mockShow = (stage: Stage) => (mockStage = stage)
const mockCreateHandle = createTwinHandle
jest.mock('@/platform/RiveView', () => ({
  RiveView({ source, onChange }: RiveViewProps) {
    const { useEffect, useEffectEvent } = require('react') as typeof import('react')
    const load = useEffectEvent(() => onChange?.(mockCreateHandle(mockFiles[source]!, true, mockShow)))
    useEffect(() => load(), [])
    return null
  },
}))
const mockOpenLink = jest.fn()
jest.mock('@/core/links/useOpenLink', () => ({ useOpenLink: () => mockOpenLink }))
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

const press = (trigger = 'playClicked', event = 'ParentSpinClick') =>
  act(async () => {
    mockStage.around[0]!.fire(trigger)
    mockStage.report({ name: event })
  })
/** What the animation shows, by the same names for both kinds. */
const getShown = () => {
  const { seen } = mockStage
  return {
    isStarted: seen.isStarted,
    result: seen.resultIndex ?? seen.ResultIndex,
    hasAnswer: seen.serverResponded ?? seen.ReceivedServerResponse,
    canView: seen.canViewPrize ?? seen.redirectAvailable,
  }
}

const server = jest.spyOn(globalThis, 'fetch')
const answer = (status: number, body: object) => server.mockImplementation(async () => Response.json(body, { status }))
const cardPool = [{ id: 'a' }, { id: 'b', redirectUrl: '/promotions/free-spins' }]

function open(source: string, props: Partial<ComponentProps<typeof BoosterPackAnimation>> = {}) {
  const client = createCache()
  const setToken = () => act(async () => void client.setQueryData(getGetBoosterPackTokenQueryKey(), { token: 'token' }))
  const setFrozen = (isFrozen: boolean) =>
    act(
      async () =>
        void client.setQueryData(getGetAuthenticatedStartupQueryKey(), { allowedToReceivePromotions: { isFrozen } }),
    )
  const show = () =>
    render(
      <BoosterPackAnimation
        source={source}
        renderMode={source === 'bound' ? 'RiveWithDataBinding' : undefined}
        boosterPackId={7}
        boosterPackName="Moon pack"
        allowedToPlay
        {...props}
      />,
      { wrapper: inCache(client) },
    )
  return { setToken, setFrozen, show }
}

beforeEach(() => {
  tellLoginEnd()
  server.mockReset()
  mockOpenLink.mockReset()
  answer(200, { id: 7, cards: [cardPool[1]], cardPool })
  useAuthStore.getState().setIsLoggedIn(true)
  useToasts.setState({ toasts: [] })
})

test.each(['bound', 'classic'])('a %s pack pressed before its token is there is opened once', async source => {
  const { setToken, show } = open(source)
  show()
  await press()
  expect(server).not.toHaveBeenCalled()
  await setToken()
  await waitFor(() => expect(getShown()).toMatchObject({ result: 1, hasAnswer: true, canView: true }))
  await press()
  await press('viewPrizeClicked', 'ParentRedirectClick')
  await waitFor(() => expect(mockOpenLink.mock.calls).toEqual([['/promotions/free-spins']]))
  expect(server.mock.calls.map(([, request]) => request?.body)).toEqual(['{"boosterPackId":7}'])
})

test('a pack is opened without touching its animation, which screen readers cannot do', async () => {
  const { setToken, show } = open('bound')
  await setToken()
  show()
  await act(async () => void fireEvent(screen.getByRole('button', { name: 'Moon pack' }), 'click'))
  await waitFor(() => expect(getShown()).toMatchObject({ isStarted: true, result: 1 }))
})

test.each([
  { source: 'bound', toasts: 1 },
  { source: 'classic', toasts: 0 },
])('while promotions are frozen a $source pack waits closed, then opens by itself', async ({ source, toasts }) => {
  const { setToken, setFrozen, show } = open(source, { autoClaim: true })
  await setToken()
  await setFrozen(true)
  show()
  await act(async () => {})
  expect(getShown()).toMatchObject({ isStarted: false, hasAnswer: false })
  expect(useToasts.getState().toasts).toHaveLength(toasts)
  await setFrozen(false)
  await waitFor(() => expect(getShown()).toMatchObject({ isStarted: true, result: 1, hasAnswer: true }))
  expect(server).toHaveBeenCalledTimes(1)
})

test.each(['bound', 'classic'])(
  'a %s pack that was opened before shows its prize, and nothing is sent',
  async source => {
    const { setToken, show } = open(source, { autoClaim: true, initialResultIndex: 0 })
    await setToken()
    show()
    await waitFor(() => expect(getShown()).toEqual({ isStarted: true, result: 0, hasAnswer: true, canView: false }))
    await press()
    expect(server).not.toHaveBeenCalled()
  },
)

test('a pack whose animation has gone while it was opened shows its prize in the next one', async () => {
  let respond = () => {}
  server.mockImplementation(
    () => new Promise(resolve => (respond = () => resolve(Response.json({ id: 7, cards: [cardPool[1]], cardPool })))),
  )
  const { setToken, show } = open('classic')
  await setToken()
  const { unmount } = show()
  await press()
  await waitFor(() => expect(server).toHaveBeenCalled())
  unmount()
  show()
  await press()
  await act(async () => respond())
  await waitFor(() => expect(getShown()).toMatchObject({ result: 1, hasAnswer: true }))
  expect(server).toHaveBeenCalledTimes(1)
})

test('a pack is found among the opened ones when its answer got lost', async () => {
  const { setToken, show } = open('bound')
  await setToken()
  server.mockImplementation(async (_, request) =>
    request?.method === 'POST'
      ? new Response('', { status: 502 })
      : Response.json({ boosterPacks: [{ id: 7, cards: [cardPool[1]], cardPool }] }),
  )
  show()
  await press()
  await waitFor(() => expect(getShown()).toMatchObject({ result: 1, hasAnswer: true }))
})

test('an answer without a card ends the reveal all the same', async () => {
  answer(200, { id: 7, cardPool })
  const { setToken, show } = open('classic', { autoClaim: true })
  await setToken()
  show()
  await waitFor(() => expect(getShown()).toMatchObject({ result: -1, hasAnswer: true, canView: false }))
})

test.each([
  { type: 'BoosterPackExpired', text: 'The Moon pack has expired.' },
  { type: 'SomethingNew', text: undefined },
])('the refusal $type takes the place of the animation', async ({ type, text }) => {
  answer(400, { type })
  const { setToken, show } = open('bound', { autoClaim: true })
  await setToken()
  show()
  expect(await screen.findByText('Failed to claim Moon pack')).toBeTruthy()
  expect(screen.queryByText(/Moon pack has|omethingNew/)?.props.children).toBe(text)
})
