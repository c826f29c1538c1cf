export const forgetPickedFiles = jest.fn()
