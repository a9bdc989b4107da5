interface ImportMetaEnv {
  readonly VITE_DEBUG_BUILD: string
  readonly VITE_API_TEST: string
  readonly VITE_API_DEVELOPMENT: string
  readonly VITE_API_PRODUCTION: string
  readonly VITE_WEB_DEBUG: string
  readonly VITE_WEB_RELEASE: string
  readonly VITE_SIGNING_KEY: string
  readonly VITE_PRODUCT_NAME: string
  readonly VITE_PUSH_KEY: string
}
