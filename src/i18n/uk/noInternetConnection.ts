export const noInternetConnection = {
  title: 'Немає з’єднання з інтернетом',
  informationText: 'Перевірте з’єднання. Ми продовжимо, щойно ви знову будете онлайн.',
  reconnectingMessage: 'Відновлюємо з’єднання…',
  toastMessage: 'Ви офлайн.',
  restoredToastMessage: 'Ви знову онлайн.',
  notSentMessage: 'Не було з’єднання, тому нічого не надіслано. Спробуйте ще раз.',
}
