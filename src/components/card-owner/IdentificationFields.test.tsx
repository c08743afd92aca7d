import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { FormState } from '../fields/FormState';
import { type CardOwner, noCardOwner } from './CardOwner';
import { IdentificationFields } from './IdentificationFields';

it('opens a new field for letters: Android would show the characters in that for digits', () => {
  const form = new FormState<CardOwner>(noCardOwner);
  const kinds = [
    { value: 'ssn', label: 'SSN', numberLabel: 'Last 4 digits' },
    { value: 'altId', label: 'AIN', numberLabel: 'Whole number', maxLength: 19 },
  ] as const;
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <IdentificationFields form={form} kinds={kinds} testIDs={{ type: 'type', number: 'number' }} />
    </SafeAreaInsetsContext>,
  );
  const digits = screen.getByTestId('number');

  act(() => form.change({ identificationType: 'altId' }));
  expect(screen.getByTestId('number')).toHaveProp('keyboardType', 'default');
  expect(screen.getByTestId('number')).not.toBe(digits);
});
