import { render, screen } from '@testing-library/react-native'
import { PromotionCardBadge } from './PromotionCardBadge'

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
