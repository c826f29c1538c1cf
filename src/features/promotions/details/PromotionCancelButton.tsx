import { useUnistyles } from 'react-native-unistyles'
import { Button, type ButtonProps } from '@/design-system/atoms/Button'
import { showAlert } from '@/platform/alert'

type PromotionCancelButtonProps = Pick<ButtonProps, 'type' | 'color' | 'title' | 'loading'> & {
  question: { title: string; message: string; goBackButton: string; confirmButton: string }
  onConfirm: () => unknown
}

/** Gives a promotion up, once the player has confirmed. */
export function PromotionCancelButton({ question, onConfirm, ...button }: PromotionCancelButtonProps) {
  const { appearance } = useUnistyles().theme

  async function ask() {
    const answer = await showAlert({
      title: question.title,
      message: question.message,
      buttons: [
        { key: 'goBack', label: question.goBackButton, isCancel: true, isPreferred: true },
        { key: 'confirm', label: question.confirmButton },
      ],
      isCancelable: true,
      appearance,
    })
    if (answer === 'confirm') onConfirm()
  }

  return <Button {...button} onPress={() => void ask()} />
}
