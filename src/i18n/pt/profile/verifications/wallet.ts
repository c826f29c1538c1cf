export const wallet = {
  selectionEmptyStateTitle: 'De momento, não é necessário nenhum documento',
  informationText:
    'Envie uma captura de ecrã da sua carteira PayPal. Têm de estar visíveis todos estes elementos:\n• Dados pessoais\n• Nome próprio e apelido\n• Endereço de e-mail\n• Morada',
  filePickerTitle: 'Carteira',
  filePickerCaption: 'Escolha uma imagem',
  updateButton: 'Enviar',
}
