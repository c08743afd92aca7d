import { launchImageLibraryAsync } from 'expo-image-picker';
import { Platform } from 'react-native';
import { pickFile } from './pickFile';

jest.mock('expo-image-picker', () => ({
  CameraType: {},
  UIImagePickerPreferredAssetRepresentationMode: {},
  launchImageLibraryAsync: jest.fn(),
}));

it.each([
  ['android', '1000000033.heic', 'jpeg', '1000000033.jpg'],
  ['android', '1000000034', 'png', '1000000034.png'],
  ['ios', 'IMG_0033.gif', 'gif', 'IMG_0033.gif'],
  ['ios', null, 'jpeg', '4c1b.jpeg'],
] as const)('on %s the photo %j, a %s now, is named %s', async (system, fileName, type, name) => {
  const uri = `file:///cache/ImagePicker/4c1b.${type}`;
  jest.replaceProperty(Platform, 'OS', system);
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [{ uri, fileName } as never] });
  expect(await pickFile('gallery')).toEqual({ uri, name });
});
