/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Κλείσιμο',
  siteMenu: 'Μενού ιστότοπου',
  loading: 'Φόρτωση',
  clear: 'Καθαρισμός',
  previousPage: 'Προηγούμενη σελίδα',
  nextPage: 'Επόμενη σελίδα',
  showPassword: 'Εμφάνιση κωδικού',
  hidePassword: 'Απόκρυψη κωδικού',
  year: 'Έτος',
  month: 'Μήνας',
}
