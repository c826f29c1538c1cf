beforeAll(() => require('./src/i18n/setupI18n').setupI18n())
