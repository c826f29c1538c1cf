export const wallet = {
  selectionEmptyStateTitle: 'Momentan nu este nevoie de documente',
  informationText:
    'Încarcă o captură de ecran a portofelului tău PayPal. Trebuie să fie vizibile toate acestea:\n• Datele personale\n• Numele și prenumele\n• Adresa de e-mail\n• Adresa',
  filePickerTitle: 'Portofel',
  filePickerCaption: 'Alege o imagine',
  updateButton: 'Trimite',
}
