export const clearCookies = jest.fn()
