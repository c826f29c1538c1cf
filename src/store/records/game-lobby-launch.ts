import type { ELanguage } from '@/store/enums'

export type LaunchGameLobbyRequest = { language: ELanguage }

/** Without an address the launch has failed. */
export type GameLobbyLaunch = { url?: string }
