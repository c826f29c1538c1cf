import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { SegmentedControl } from '@/design-system/components/SegmentedControl'
import { useTranslation } from '@/i18n/useTranslation'
import type { OperatorJackpotInstance } from '@/store/operations/operator-jackpots'
import { JackpotInstanceInfo } from './JackpotInstanceInfo'
import { JackpotInstanceWinners } from './JackpotInstanceWinners'

type JackpotInstanceCollapsibleContentProps = { jackpot: OperatorJackpotInstance; isOpen: boolean }

/** The last winners of a jackpot, and how it works. */
export function JackpotInstanceCollapsibleContent({ jackpot, isOpen }: JackpotInstanceCollapsibleContentProps) {
  const { t } = useTranslation()
  const [selectedIndex, setSelectedIndex] = useState(0)
  return (
    <View style={styles.column}>
      <SegmentedControl
        options={[t('games.operatorJackpot.winnersTab'), t('games.operatorJackpot.infoTab')]}
        selectedIndex={selectedIndex}
        onChange={setSelectedIndex}
      />
      {selectedIndex === 0 ? (
        <JackpotInstanceWinners jackpot={jackpot} isOpen={isOpen} />
      ) : (
        <JackpotInstanceInfo jackpot={jackpot} />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { flex: 1, gap: gridSize(), paddingHorizontal: gridSize(2), paddingBottom: gridSize() },
}))
