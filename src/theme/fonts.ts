// On the phone the fonts are part of the app: see the font plugin in app.config.ts.
export {}
