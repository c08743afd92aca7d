import { render, screen } from '@testing-library/react-native';
import { AppFrame } from '@/app/AppFrame';
import { contentBoxOf, contentStore } from '@/content/contentStore';
import { SubCapabilityId } from '@/content/SubCapabilityId';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { ShippingInfo } from './ShippingInfo';

const sandbox = startSandbox();

it('fills in the days that editors leave open in the name of the delivery', async () => {
  await sandbox.signIn();
  await controllerOf(SharedDataRepository).get();
  const text = [{ id: 'replace-card-regular-delivery', plainText: 'By mail: {{estimate_delivery}} days' }];
  contentBoxOf('replaceCard').set(SubCapabilityId.replaceCard, { data: { screenByPath: { item: { text } } } });
  contentStore.reloadPage('replaceCard');

  render(<ShippingInfo address="12 Harbor Street" />, { wrapper: AppFrame });
  expect(screen.getByTestId('replaceCardConfirmDeliveryTypeText')).toHaveTextContent('By mail: 7-10 days');
});
