import { act, render, renderHook, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { config } from '@/brands/config'
import { updateAppLanguage } from '@/i18n/language/useAppLanguageStore'
import { i18n, setupI18n } from './setupI18n'
import { TaggedText } from './TaggedText'
import { findTextGroup, findTextKey, translate, useTranslation } from './useTranslation'

beforeAll(setupI18n)
afterEach(async () => {
  jest.restoreAllMocks()
  await act(() => i18n.changeLanguage('EN'))
})

test.each([
  { language: 'EN', count: 1, text: '1 time' },
  { language: 'EN', count: 0, text: '0 times' },
  { language: 'FR', count: 0, text: '0 fois' },
  { language: 'PL', count: 2, text: '2 razy' },
  { language: 'RU', count: 21, text: 'Запусков: 21' },
  { language: 'SV', count: 1, text: '1 keer' },
])('$language takes the plural form "$text" for $count', async ({ language, count, text }) => {
  await i18n.changeLanguage(language)
  const key = 'promo.tournaments.details.mostPlayedGameValue'
  expect(translate(key, { count, formattedCount: count })).toBe(text)
})

test.each([
  ['TR', '59 dk'],
  ['RU', '59 мин.'],
  ['UK', '59 хв'],
  ['VI', '59 phút'],
  ['TH', '59 min'],
])('a ranking in %s covers "%s"', async (language, text) => {
  await i18n.changeLanguage(language)
  expect(translate('games.gameRanking.durationMinutes', { count: 59 })).toBe(text)
  expect(translate('games.gameRanking.durationHours', { count: 1 })).toBe('1 h')
})

test('values are filled in as they are, through the formatter of their placeholder', () => {
  expect(translate('games.notAllowedToPlayReasonListItem', { reason: 'iBAN & <b>$t(x)</b> {{y}}' })).toBe(
    'IBAN & <b>$t(x)</b> {{y}}.',
  )
  expect(translate('games.notAllowedToPlayReasonListItem', { reason: 5, lng: 'cimode', ns: 'x' })).toBe('5.')
  expect(translate('games.notAllowedToPlayReasonListItem', {} as { reason: string })).toBe('.')
  expect(translate('common.notifications.notificationUserLimitPeriod.none')).toBe('')
})

test('Chinese words touch inserted ones, but not names in Latin letters', async () => {
  await i18n.changeLanguage('ZH')
  const getHeader = (methodName: string) => translate('profile.deposit.methodDepositHeader', { methodName })
  expect([getHeader('信用卡'), getHeader('iDEAL')]).toEqual(['信用卡存款', 'iDEAL 存款'])
  const { getPieces } = renderHook(useTranslation).result.current
  const pieces = getPieces('modals.needsConsent.acceptText', { contractName: '条款' })
  expect(pieces.map(({ text }) => text)).toEqual(['我已阅读并接受', '条款', ''])
})

test('a German noun keeps its capital inside a sentence', async () => {
  const key = 'profile.promotions.missions.keepMyMissionConfirmationButton'
  expect(translate(key, { missionFeatureName: 'Mission' })).toContain('mission')
  await i18n.changeLanguage('DE')
  expect(translate(key, { missionFeatureName: 'Mission' })).toBe('Weiter mit Mission')
})

test.each([
  ['release', 'newReason'],
  ['debug', '⚠️ games.wins.newReason'],
] as const)('a missing text in a %s build shows "%s"', (mode, text) => {
  jest.replaceProperty(config, 'BUILD_MODE', mode)
  expect(translate('games.wins.newReason' as 'games.wins.header')).toBe(text)
})

test.each([
  ['EmailAlreadyUsed', 'profile.settings.password.addPasswordErrorType.emailAlreadyUsed'],
  ['SomethingNew', undefined],
  ['constructor', undefined],
  ['', undefined],
  [undefined, undefined],
])('the outside value %p names the text %p', (value, key) => {
  expect(findTextKey('profile.settings.password.addPasswordErrorType', value)).toBe(key)
})

test('a value finds the text or the group of its name, whichever is asked for', () => {
  expect(findTextGroup('promo.splash.splashBadRequestType', 'NoBetPlaced')).toMatch(/\.noBetPlaced$/)
  expect(findTextKey('promo.splash.splashBadRequestType', 'NoBetPlaced')).toBeUndefined()
  expect(findTextGroup('promo.splash', 'ErrorStateHeader')).toBeUndefined()
})

test('a tag becomes a component, and a value that looks like one stays text', () => {
  render(
    <Text testID="text">
      <TaggedText
        textKey="games.notAllowedToPlayErrorMessageWithCta"
        values={{ reason: '<a>tricked</a>', cta: 'Verify <0>' }}
        tags={{ a: text => <Text accessibilityRole="link">{text}</Text> }}
      />
    </Text>,
  )
  expect(screen.getByTestId('text')).toHaveTextContent(
    'You are not allowed to play real money games because <a>tricked</a>. Verify <0>',
  )
  expect(screen.getAllByRole('link')).toHaveLength(1)
  expect(screen.getByRole('link')).toHaveTextContent('Verify <0>')
})

test('shown texts follow the app language', async () => {
  const Title = () => <Text>{useTranslation().t('games.wins.header')}</Text>
  i18n.addResourceBundle('NL', 'translation', { games: { wins: { header: 'Winsten' } } })
  render(<Title />)
  expect(screen.getByText('Wins')).toBeOnTheScreen()
  await act(() => updateAppLanguage('NL'))
  expect(screen.getByText('Winsten')).toBeOnTheScreen()
})
