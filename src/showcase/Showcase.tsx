import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { StyleSheet, UnistylesRuntime } from 'react-native-unistyles'
import { config } from '@/brands/config'
import tenants from '@/brands/names.json'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { TagGroup } from '@/design-system/components/TagGroup'
import { ToastDispatcher } from '@/design-system/toasts/ToastDispatcher'
import { ToastProvider } from '@/design-system/toasts/ToastProvider'
import { setupI18n } from '@/i18n/setupI18n'
import { Buttons } from './Buttons'
import { Choices } from './Choices'
import { Containers } from './Containers'
import { Icons } from './Icons'
import { Inputs } from './Inputs'
import { getChoice, keepChoice, reloadAs } from './settings'
import { Status } from './Status'
import { Surfaces } from './Surfaces'
import { Texts } from './Texts'
import { Toasts } from './Toasts'

const sections = { Texts, Buttons, Choices, Status, Inputs, Surfaces, Containers, Toasts, Icons }

void setupI18n()

const toItems = (ids: string[]) => ids.map(name => ({ id: name, label: name }))

/** Every element of the design system in all its states, for those who build with it. */
export function Showcase() {
  const [appearance, setAppearance] = useState(getChoice('appearance') ?? 'dark')
  const [section, setSection] = useState(getChoice('section') ?? 'Texts')
  const Section = sections[section as keyof typeof sections] ?? Texts

  useEffect(() => {
    UnistylesRuntime.setAdaptiveThemes(false)
    UnistylesRuntime.setTheme(appearance === 'light' ? 'light' : 'dark')
    keepChoice('appearance', appearance)
  }, [appearance])

  useEffect(() => keepChoice('section', section), [section])

  const choice = { selectionMode: 'single', disallowEmptySelection: true } as const
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView>
        <SafeAreaScrollView>
          <View style={styles.bar}>
            <TagGroup
              {...choice}
              items={toItems(Object.keys(tenants))}
              selectedIds={[config.TENANT_NAME]}
              onSelectionChange={([tenant]) => tenant && reloadAs(tenant)}
            />
            <TagGroup
              {...choice}
              items={toItems(['dark', 'light'])}
              selectedIds={[appearance]}
              onSelectionChange={([next]) => next && setAppearance(next)}
            />
            <TagGroup
              {...choice}
              items={toItems(Object.keys(sections))}
              selectedIds={[section]}
              onSelectionChange={([next]) => next && setSection(next)}
            />
          </View>
          <Section />
        </SafeAreaScrollView>
        <View pointerEvents="box-none" style={styles.toasts}>
          <ToastProvider />
        </View>
        <ToastDispatcher />
      </GestureHandlerRootView>
    </SafeAreaProvider>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  bar: { gap: gridSize(), marginBottom: gridSize(2) },
  toasts: { position: 'absolute', inset: 0 },
}))
