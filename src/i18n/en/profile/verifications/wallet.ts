/**
 * Gives the English text for uploading a PayPal wallet screenshot, using "\n•" to put each
 * required detail on its own line.
 */
export const wallet = {
  selectionEmptyStateTitle: 'No documents are needed at the moment',
  informationText:
    'Upload a screenshot of your PayPal wallet. All of the following must be visible:\n• Personal details\n• First and last name\n• E-mail address\n• Address',
  filePickerTitle: 'Wallet',
  filePickerCaption: 'Choose an image',
  updateButton: 'Send',
} as const
