export const uploadVerificationFileErrorReason = {
  noUploadNeeded: 'Δεν χρειαζόμαστε έγγραφα από εσένα προς το παρόν.',
  cooldownNotPassed: 'Δεν μπορείς να ανεβάσεις ακόμη νέο έγγραφο. Δοκίμασε ξανά αργότερα.',
  cooldownNotPassedUntil: 'Δεν μπορείς να ανεβάσεις ακόμη νέο έγγραφο. Δοκίμασε ξανά μετά τις {{date}}.',
  verificationTypeNotEnabled: 'Αυτό το είδος επαλήθευσης δεν είναι διαθέσιμο προς το παρόν.',
  userVerificationStatusInvalid: 'Δεν μπορείς να ανεβάσεις έγγραφο για αυτή την επαλήθευση προς το παρόν.',
  uploadVerificationFileDataInvalid: 'Δεν ήταν δυνατή η ανάγνωση του αρχείου. Δοκίμασε με άλλο αρχείο.',
  verificationFileTypeNotAllowed: 'Αυτό το είδος εγγράφου δεν γίνεται δεκτό.',
  mimeTypeNotAllowed: 'Αυτή η μορφή αρχείου δεν υποστηρίζεται. Ανέβασε άλλο αρχείο.',
  maxAmountOfDocumentsReached: 'Έφτασες τον μέγιστο αριθμό εγγράφων που μπορείς να ανεβάσεις.',
}
