import { getDocumentAsync } from 'expo-document-picker';
import {
  CameraType,
  getCameraPermissionsAsync,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { Linking, Platform } from 'react-native';

export interface PickedFile {
  uri: string;
  name: string;
}

export type FileSource = 'camera' | 'gallery' | 'documents';

/** Lets people choose one file or take a photo; undefined when they do not. */
export async function pickFile(source: FileSource): Promise<PickedFile | undefined> {
  if (source === 'documents') return (await getDocumentAsync()).assets?.[0];
  if (source === 'camera' && !(await mayUseCamera())) return undefined;
  const { assets } = await (source === 'camera' ? launchCameraAsync : launchImageLibraryAsync)(photoOptions);
  if (!assets) return undefined;
  const [{ uri, fileName }] = assets;
  // iPhones give a new photo no name.
  const name = fileName ?? uri.slice(uri.lastIndexOf('/') + 1);
  if (Platform.OS !== 'android') return { uri, name };
  // Android makes a JPEG of all but PNG, and leaves it the old name.
  return { uri, name: name.replace(/(\.[^.]*)?$/, uri.endsWith('.png') ? '.png' : '.jpg') };
}

// iPhones would hand over HEIC, which few others can open, and photos of 10 MB.
const photoOptions: ImagePickerOptions = {
  quality: 0.8,
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  cameraType: CameraType.back,
};

async function mayUseCamera(): Promise<boolean> {
  const { granted, canAskAgain } = await getCameraPermissionsAsync();
  if (granted) return true;
  if (canAskAgain) return (await requestCameraPermissionsAsync()).granted;
  await Linking.openSettings();
  return false;
}
