import settings from '../../../.generated/settings'
import type { Config } from '../config.types'

export const config: Config = {
  ...(settings as Config),
  TENANT_NAME: 'VelmoraNL',
  HOSTNAME: 'www.brand.example',
  HOSTNAME_HUB: 'hub.example',
  API_BASE_URL: 'https://api.example',
  API_BASE_URL_BOOSTERPACK: 'https://packs.example',
  AUTH0_DOMAIN: 'login.example',
  CDN_BASE_URL: 'https://cdn.example',
  IMGOPTI_BASE_URL: 'https://pictures.example',
  CONTENTFUL_GRAPHQL_HOST: 'graphql.example',
  CONTENTFUL_IMAGES_HOST: 'images.example',
}
