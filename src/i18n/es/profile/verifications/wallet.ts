export const wallet = {
  selectionEmptyStateTitle: 'Ahora mismo no necesitamos ningún documento',
  informationText:
    'Sube una captura de pantalla de tu monedero de PayPal. Debe verse todo lo siguiente:\n• Datos personales\n• Nombre y apellidos\n• Correo electrónico\n• Dirección',
  filePickerTitle: 'Monedero',
  filePickerCaption: 'Elige una imagen',
  updateButton: 'Enviar',
}
