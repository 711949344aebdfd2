import { execFileSync } from 'node:child_process';
import { permissionTexts } from './permissionTexts';

test('what libraries and web pages may ask for is explained on iPhones, and not asked for on Android', () => {
  const command = ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'];
  const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1' };
  const { ios, _internal } = JSON.parse(execFileSync(process.execPath, command, { env, encoding: 'utf8' }));
  expect(ios.infoPlist).toMatchObject(permissionTexts.en);

  const permissions = _internal.modResults.android.manifest.manifest['uses-permission'];
  for (const name of ['CAMERA', 'RECORD_AUDIO']) {
    const removed = { 'android:name': `android.permission.${name}`, 'tools:node': 'remove' };
    expect(permissions).toContainEqual({ $: removed });
  }
});
