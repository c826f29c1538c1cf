import { fireEvent, render, screen } from '@testing-library/react-native'
import { PromotionCardBadge } from './PromotionCardBadge'
import { PromotionFeatureInfoCard } from './PromotionFeatureInfoCard'

test.each([
  { pageType: 'vault', text: undefined },
  { pageType: 'vault', tokens: 0, text: 'Tokens: 0' },
  { pageType: 'booster-pack', boosterPacksLeft: 0, text: undefined },
  { pageType: 'booster-pack', boosterPacksLeft: 3, text: 'Available: 3' },
  { pageType: 'tournaments', text: 'Live now' },
  { pageType: 'rich-text', tokens: 2, boosterPacksLeft: 3, text: undefined },
])('a card to $pageType with $tokens tokens and $boosterPacksLeft packs says $text', ({ text, ...badge }) => {
  render(<PromotionCardBadge {...badge} />)
  expect(screen.queryByText(/./)?.props.children).toBe(text)
})

test('a feature opens by its button as by any other place', () => {
  const item = (label: string) => ({ label, icon: null })
  render(
    <PromotionFeatureInfoCard
      feature={{
        __typename: 'PromotionFeatureInfoItem',
        title: 'Club',
        description: 'Play and rise.',
        backgroundFull: null,
        backgroundCompact: null,
        icon: null,
        hasDivider: true,
        detailsItemsCollection: { items: [item('Seven ranks'), item('Monthly gifts')] },
      }}
    />,
  )
  fireEvent.press(screen.getByRole('button', { name: 'Club' }))
  expect(screen.getByText('Monthly gifts')).toBeVisible()
  expect(screen.getAllByText('or')).toHaveLength(1)
  fireEvent.press(screen.getByText('Play and rise.'))
  expect(screen.queryByText('Monthly gifts')).toBeNull()
})
