import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Grid } from './Grid'

test('an item wider than the screen still shows', () => {
  render(
    <Grid minItemWidth={5000}>
      <Text>Jackpot</Text>
      {false}
    </Grid>,
  )
  expect(screen.getByText('Jackpot')).toBeVisible()
})
