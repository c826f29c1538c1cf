import { useState } from 'react'
import { Modal } from 'react-native'
import { Button } from '@/design-system/atoms/Button'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { type ToastItem, useToasts } from '@/design-system/toasts/useToasts'
import { Example } from './Example'
import { long } from './samples'

const THUMB_HASH = '1QcSHQRnh493V4dIh4eXh1h4kJUI'

const toasts: Record<string, ToastItem> = {
  info: { title: long.title, description: long.sentence },
  success: { type: 'success', description: long.sentenceBg },
  warning: { type: 'warning', title: long.title, action: { label: 'Change limit', onPress: () => {} } },
  error: { type: 'error', description: 'Something went wrong.', id: 'ErrorToast' },
  blurred: { type: 'blurred', title: long.title, description: long.sentence },
  thumbnail: { title: 'Free spins', description: long.sentence, thumbnail: { url: '', thumbHash: THUMB_HASH } },
  image: { type: 'image', imageUrl: 'https://cdn.casinos.example/banner/Weekend.png' },
  sticky: { title: 'Stays until closed', duration: 0 },
}

export function Toasts() {
  const show = useToasts(state => state.show)
  const [isOpen, setIsOpen] = useState(false)

  function closeWithToast() {
    show({ description: 'Shown while the sheet closes' }, { type: 'success' })
    setIsOpen(false)
  }

  return (
    <Example name="useToasts">
      {Object.entries(toasts).map(([name, toast]) => (
        <Button key={name} title={name} onPress={() => show(toast)} />
      ))}
      <Button type="secondary" title="Open a sheet" onPress={() => setIsOpen(true)} />
      <Modal visible={isOpen} onRequestClose={() => setIsOpen(false)}>
        <FormSheetScrollView>
          <Button title="Toast in the sheet" onPress={() => show({ description: 'In the sheet' })} />
          <Button type="secondary" title="Close with a toast" onPress={closeWithToast} />
        </FormSheetScrollView>
      </Modal>
    </Example>
  )
}
