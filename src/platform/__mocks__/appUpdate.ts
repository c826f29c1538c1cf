export const openAppStore = jest.fn(async () => {})
export const openAndroidPlayStore = jest.fn(async () => {})
