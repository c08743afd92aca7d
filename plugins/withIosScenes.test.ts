import { execFileSync } from 'node:child_process';
import { startInScene } from './withIosScenes';

it('starts the app of the installed Expo in a scene', () => {
  const template = require.resolve('expo/template.tgz');
  const path = 'package/ios/HelloWorld/AppDelegate.swift';
  const appDelegate = execFileSync('tar', ['-xzOf', template, path], { encoding: 'utf8' });

  const changed = startInScene(appDelegate);

  expect(changed).toContain('class SceneDelegate: ExpoAppSceneDelegate');
  expect(changed).not.toContain('startReactNative');
});
