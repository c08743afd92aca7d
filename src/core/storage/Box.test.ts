import { startSandbox } from '../../../sandbox/startSandbox';
import { Box } from './Box';

jest.mock('react-native-mmkv', () => ({
  existsMMKV: () => false,
  createMMKV: () => {
    throw new Error('Failed to create MMKV instance!');
  },
}));
startSandbox();

it('remembers until the app ends what the phone cannot store', () => {
  const box = Box.open('infoBox');
  box.set('onboarding', { seen: true });
  box.set('version', '2');
  expect(box.get('onboarding')).toEqual({ seen: true });

  box.delete('version');
  expect(Box.open('infobox').keys()).toEqual(['onboarding']);
  box.clear();
  expect(box.get('onboarding')).toBeUndefined();
});
