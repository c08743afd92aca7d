import { computed } from 'mobx';
import { clientPropertiesUrl } from '../brand/clientProperties';
import { keptJson } from '../network/answers';
import { api } from '../network/api';
import { optionalText, type RecordOf, record } from '../records/record';
import { LocalStorageService } from '../storage/LocalStorageService';
import { shareRunning } from '../util/shareRunning';
import hosts from './hosts.json';

/** What the bank can change for all apps at once: the oldest version that still works, the stores, the survey. */
const EnvironmentConfiguration = record('EnvironmentConfiguration', {
  androidStoreUrl: optionalText('tesselMobileAndroidPlayStoreUrl'),
  iosMinimumVersion: optionalText('tesselMobileIOSVersion'),
  iosStoreUrl: optionalText('tesselMobileIOSAppStoreUrl'),
  androidMinimumVersion: optionalText('tesselMobileAndroidVersion'),
  iosSurveyFormId: optionalText('tesselMobileMedalliaFormIdiOS'),
  androidSurveyFormId: optionalText('tesselMobileMedalliaFormIdAndroid'),
});
export type EnvironmentConfiguration = RecordOf<typeof EnvironmentConfiguration>;

const propertyNames = [
  'enableRewardsBoostBonus',
  'tesselMobileIOSVersion',
  'tesselMobileAndroidVersion',
  'tesselMobileIOSAppStoreUrl',
  'tesselMobileAndroidPlayStoreUrl',
  'tesselMobileMedalliaFormIdiOS',
  'tesselMobileMedalliaFormIdAndroid',
];

const builtIn: EnvironmentConfiguration = {
  androidStoreUrl: hosts.stores.android,
  iosMinimumVersion: '1.0.0',
  iosStoreUrl: hosts.stores.ios,
  androidMinimumVersion: '1.1.1',
  iosSurveyFormId: hosts.surveyForms.ios,
  androidSurveyFormId: hosts.surveyForms.android,
};

const current = computed(
  () => {
    const stored = LocalStorageService.storedEnvironmentConfig;
    return stored ? EnvironmentConfiguration.decode(stored) : builtIn;
  },
  { keepAlive: true },
);

/** As last fetched; built in until then. */
export const environmentConfiguration = (): EnvironmentConfiguration => current.get();

export const loadEnvironmentConfig = shareRunning(async () => {
  const answer = await api.get(
    `${clientPropertiesUrl}/clients/generic/properties`,
    keptJson(EnvironmentConfiguration),
    {
      headers: async () => ({}),
      query: { filter: propertyNames.join(',') },
      tag: 'getEnvironmentConfig()',
    },
  );
  answer.ifRight(LocalStorageService.saveEnvironmentConfig);
});
