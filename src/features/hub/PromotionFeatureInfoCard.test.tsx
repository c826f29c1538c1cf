import { fireEvent, render, screen } from '@testing-library/react-native'
import { PromotionFeatureInfoCard } from './PromotionFeatureInfoCard'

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
