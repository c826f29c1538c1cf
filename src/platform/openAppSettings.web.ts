/** A page can't open the browser's settings: the permission is behind the lock beside the address. */
export const openAppSettings = async () => {}
