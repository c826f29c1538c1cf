import { useGetPromotionConfigurations } from '@/store/api/configuration'

/** For screens that would show nameless promotions before the configurations are there. */
export const usePromotionConfigurationsRead = () =>
  useGetPromotionConfigurations({ query: { staleTime: 10_000_000, gcTime: Infinity } })

/** How the operator names its promotions, ranks and jackpots. */
export const usePromotionConfigurations = () => usePromotionConfigurationsRead().data
