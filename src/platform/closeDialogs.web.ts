export function closeDialogs() {
  document.querySelectorAll('dialog').forEach(dialog => dialog.close())
  if (document.fullscreenElement) void document.exitFullscreen()
}
