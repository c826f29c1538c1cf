// Generates the Android project in a folder of its own and looks whether it is the app that the settings describe.
// (Prebuild would otherwise leave its marks in package.json.)
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { root, run, stop } from './setup.mjs'

const project = mkdtempSync(join(tmpdir(), 'casino-android-'))
for (const name of [
  'package.json',
  'app.config.ts',
  'build-settings.cjs',
  'modules',
  'plugins',
  'native',
  'src/common/assets',
]) {
  if (existsSync(join(root, name))) cpSync(join(root, name), join(project, name), { recursive: true })
}
symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'), 'junction')

const { isGood, output } = run('npx', ['expo', 'prebuild', '--platform', 'android', '--no-install'], {
  cwd: project,
  env: {
    CI: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_GIT_STATUS: '1',
    HOSTNAME: 'www.brand.example',
    TENANT_NAME: 'DravenaES',
  },
})
if (!isGood) stop(`The Android project could not be generated:\n${output}`)

const read = file => readFileSync(join(project, 'android', file), 'utf8')
const expected = [
  ['app/build.gradle', /applicationId ['"]com\.example\.casino['"]/],
  ['app/src/main/AndroidManifest.xml', /android\.permission\.CAMERA/],
  ['app/src/main/AndroidManifest.xml', /android:host="www\.brand\.example"/],
  ['app/src/main/res/values/strings.xml', /<string name="app_name">Dravena</],
  ['app/src/main/res/mipmap-anydpi-v26/ic_launcher.xml', /ic_launcher_foreground/],
]
const missing = expected.filter(([file, text]) => !text.test(read(file)))
rmSync(project, { recursive: true, force: true })
if (missing.length) stop(`The Android project lacks ${missing.map(([file, text]) => `${text} in ${file}`).join(', ')}.`)
console.log('The Android project is complete.')
