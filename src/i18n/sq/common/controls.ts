/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Mbyll',
  siteMenu: 'Menyja e faqes',
  loading: 'Po ngarkohet',
  clear: 'Pastro',
  previousPage: 'Faqja e mëparshme',
  nextPage: 'Faqja tjetër',
  showPassword: 'Shfaq fjalëkalimin',
  hidePassword: 'Fshih fjalëkalimin',
  year: 'Viti',
  month: 'Muaji',
}
