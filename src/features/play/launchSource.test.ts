import type { GameLaunchResponse } from '@/store/operations/games'
import { getGameSource, getLaunchRequest } from './launchSource'

test.each<[Partial<GameLaunchResponse> | undefined, object | undefined]>([
  [
    { gameLaunchType: 'html', html: '<p>' },
    { html: '<p>', baseUrl: 'https://www.brand.example/' },
  ],
  [{ gameLaunchType: 'html', html: '', url: 'https://play.example' }, undefined],
  [
    { gameLaunchType: 'url', url: 'https://play.example' },
    { uri: 'https://play.example', headers: { referer: 'https://www.brand.example' } },
  ],
  [{ gameLaunchType: 'url', url: 'javascript:alert(1)' }, undefined],
  [{ gameLaunchType: 'url', url: 'file:///data/app.db' }, undefined],
  [{ gameLaunchType: 'url', html: '<p>' }, undefined],
  [undefined, undefined],
])('the answer %j opens %j', (answer, source) => {
  expect(getGameSource(answer)).toEqual(source)
})

test('a link cannot change what a launch asks for', () => {
  const link = { studioUrlName: 'studio', gameUrlName: 'spin', mode: 'play', exitUrl: 'https://evil.example', bet: '9' }
  expect(getLaunchRequest(link, 'NL')).toEqual({
    studioUrlName: 'studio',
    gameUrlName: 'spin',
    language: 'NL',
    exitUrl: 'https://www.brand.example',
  })
})
