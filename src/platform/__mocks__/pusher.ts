import type Pusher from 'pusher-js'

/** Never connects. */
export const createPusher = jest.fn(
  () => ({ subscribe: () => ({ bind_global: () => {} }), disconnect: () => {} }) as unknown as Pusher,
)
