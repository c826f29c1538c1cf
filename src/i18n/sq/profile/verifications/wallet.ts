export const wallet = {
  selectionEmptyStateTitle: 'Për momentin nuk duhen dokumente',
  informationText:
    'Ngarkoni një pamje ekrani të portofolit tuaj PayPal. Duhet të duken të gjitha këto:\n• Të dhënat personale\n• Emri dhe mbiemri\n• Adresa e e-mailit\n• Adresa',
  filePickerTitle: 'Portofoli',
  filePickerCaption: 'Zgjidh një imazh',
  updateButton: 'Dërgo',
}
