import { computed } from 'mobx';
import { clientPropertiesUrl } from '../brand/clientProperties';
import { keptJson } from '../network/answers';
import { api } from '../network/api';
import { optionalText, type RecordOf, record } from '../records/record';
import { LocalStorageService } from '../storage/LocalStorageService';
import { shareRunning } from '../util/shareRunning';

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
  androidStoreUrl: 'https://play.google.com/store/apps/details?id=com.tessel.mobile',
  iosMinimumVersion: '1.0.0',
  iosStoreUrl: 'https://apps.apple.com/app/tessel-mobile/id0000000000',
  androidMinimumVersion: '1.1.1',
  iosSurveyFormId: '12581',
  androidSurveyFormId: '12579',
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
