export const closeDialogs = () => document.querySelectorAll('dialog').forEach(dialog => dialog.close())
