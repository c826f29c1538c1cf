import { NavigationBar } from 'expo-navigation-bar'
import { StatusBar } from 'react-native'
import type { SystemBars, SystemBarsEntry } from './systemBars.types'

let entries: readonly SystemBarsEntry[] = []

function change(next: readonly SystemBarsEntry[]) {
  entries = next
  const style = entries.at(-1)?.style ?? 'dark'
  const hidden = entries.some(entry => entry.hidden)
  StatusBar.setBarStyle(`${style}-content`, true)
  StatusBar.setHidden(hidden, 'fade')
  NavigationBar.setStyle(style)
  NavigationBar.setHidden(hidden)
}

export const systemBars: SystemBars = {
  push: entry => change([...entries, entry]),
  pop: entry => change(entries.filter(other => other !== entry)),
}
