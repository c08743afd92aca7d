import { readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

/** Puts `HttpClient.java` into the Android app, and has it used from the start. */
const withHttpClient: ConfigPlugin = config =>
  withMainApplication(config, file => {
    const { path, contents } = file.modResults;
    const name = 'HttpClient.java';
    const source = readFileSync(join(__dirname, name), 'utf8');
    writeFileSync(join(dirname(path), name), `package ${file.android?.package};\n\n${source}`);
    file.modResults.contents = installHttpClient(contents);
    return file;
  });

export default withHttpClient;

/** Takes the code of the main application. Whatever loads with React Native may make a client, and keeps that. */
export function installHttpClient(mainApplication: string): string {
  const install = 'HttpClient.install()';
  if (mainApplication.includes(install)) return mainApplication;
  const load = '    loadReactNative(this)\n';
  if (!mainApplication.includes(load)) {
    throw new Error(`withHttpClient.ts does not find this in MainApplication.kt:\n${load}`);
  }
  return mainApplication.replace(load, `    ${install}\n${load}`);
}
