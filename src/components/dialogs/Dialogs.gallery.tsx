import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { session } from '@/core/session/Session';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { EditBox } from '../fields/EditBox';
import { LoaderService } from '../loader/LoaderService';
import { ItemDropdownSelector } from '../selectors/selectorFamily';
import { BaseDialog } from './BaseDialog';
import { type AlertCard, CommonAlertCard } from './CommonAlertCard';
import { type BaseDialogTemplates, exitCard } from './exitCard';
import { SuccessDialog } from './SuccessDialog';
import { showAlertCard } from './showAlertCard';
import { showAppErrorDialog, showErrorDialogWithHaptics } from './showAppErrorDialog';
import { showBiometricPrompt } from './showBiometricPrompt';
import { showDialog } from './showDialog';
import { showPageExitDialog } from './showPageExitDialog';
import { withLogOutNotice } from './withLogOutNotice';

const terms = Array.from(
  { length: 12 },
  (_, index) =>
    `<p><b>${index + 1}.</b> You allow us to take the payment from your account on the day that you have chosen.</p><p>&nbsp;</p>`,
).join('');

const fireworks = { url: null, assetPath: 'assets/images/ui_images/fireworks.png' };

const cards: Record<string, AlertCard<string>> = {
  'Confirm sheet': {
    type: 'bottomSheet',
    title: 'Remove this attachment?',
    message: 'statement-march.pdf will not be sent with your message.',
    buttons: [{ answer: 'remove', label: 'Yes, remove it' }],
    closeAnswer: 'keep',
  },
  'Terms sheet': {
    type: 'bottomSheet',
    title: 'Payment Authorization Terms',
    message: terms,
    buttons: [{ answer: 'close', label: 'Close' }],
    closeAnswer: 'close',
  },
  'Alert card': {
    title: 'Are you sure you want to cancel this request?',
    message: 'The information you have entered will not be saved. <a href="/balance-transfer-terms.html">Terms</a>',
    buttons: [
      { answer: 'cancel', label: 'Yes, Cancel Transfer' },
      { answer: 'go on', label: 'No, Continue', look: 'link' },
    ],
    closeAnswer: 'go on',
  },
};

const exits: Exclude<BaseDialogTemplates, 'exit' | 'wrongPassword'>[] = [
  'leaveSignUp',
  'noPhoneNumberOrEmailForgotPassword',
  'redeemLeave',
];

const drawSuccess = (answer: (value: string) => void) => (
  <SuccessDialog
    title="You’re all set!"
    picture={<ImageSourceView source={fireworks} style={styles.fireworks} />}
    onClose={() => answer('close')}
    buttons={<PrimaryButton onPress={() => answer('log in')}>Continue to log in</PrimaryButton>}
  >
    <AppText token="bodyText1" style={styles.centred}>
      Thanks for signing up for online access! You’ll be taken to the log-in screen in a moment.
    </AppText>
  </SuccessDialog>
);

const BankAccount = observer(function BankAccount({ onClose }: { onClose(): void }) {
  const [account, setAccount] = useState({ kind: 'Checking', routingNumber: '', accountNumber: '' });
  return (
    <BaseDialog
      type="bottomSheet"
      title="Add a bank account"
      onClose={onClose}
      buttons={<PrimaryButton onPress={onClose}>Save</PrimaryButton>}
    >
      <View style={styles.fields}>
        <ItemDropdownSelector
          label="Kind of account"
          items={['Checking', 'Savings'].map(kind => ({ value: kind, label: kind }))}
          value={account.kind}
          onChange={kind => setAccount({ ...account, kind })}
        />
        <EditBox
          label="Routing number"
          keyboard="number"
          value={account.routingNumber}
          onChangeText={routingNumber => setAccount({ ...account, routingNumber })}
        />
        <EditBox
          label="Account number"
          keyboard="number"
          value={account.accountNumber}
          onChangeText={accountNumber => setAccount({ ...account, accountNumber })}
        />
      </View>
    </BaseDialog>
  );
});

/** The page that follows must be free of them. */
function logOutBelowAll() {
  void showPageExitDialog('redeemLeave');
  LoaderService.showLoader();
  setTimeout(() => session.end(), 1500);
}

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

export default observer(function DialogsGallery() {
  const [answer, setAnswer] = useState('none');
  const show = async (asked: Promise<string | undefined>) => {
    setAnswer('waiting');
    setAnswer((await asked) ?? 'none');
  };
  return (
    <GalleryPart title="Dialogs">
      <AppText>{`Answer: ${answer}`}</AppText>
      <Example name="showErrorDialogWithHaptics">
        <PrimaryButton onPress={() => showErrorDialogWithHaptics('Please try again later.')}>Failure</PrimaryButton>
      </Example>
      <Example name="showAppErrorDialog">
        <PrimaryButton
          onPress={() =>
            showAppErrorDialog('<p>Your card is <b>locked</b>. Unlock it first.</p>', {
              title: 'Card locked',
              neutralTitle: true,
              primaryLabel: 'Unlock card',
              secondaryLabel: 'Not now',
              onPrimary: () => setAnswer('unlock'),
              onSecondary: () => setAnswer('not now'),
              onClose: () => setAnswer('close'),
            })
          }
        >
          Notice
        </PrimaryButton>
      </Example>
      <Example name="showPageExitDialog">
        {exits.map(reason => (
          <PrimaryButton key={reason} onPress={() => show(showPageExitDialog(reason))}>
            {reason}
          </PrimaryButton>
        ))}
      </Example>
      <Example name="showBiometricPrompt">
        <PrimaryButton onPress={() => show(showBiometricPrompt().then(String))}>Biometric</PrimaryButton>
      </Example>
      <Example name="BaseDialog with fields">
        <PrimaryButton onPress={() => show(showDialog(answer => <BankAccount onClose={() => answer('close')} />))}>
          Bank account
        </PrimaryButton>
      </Example>
      <Example name="SuccessDialog">
        <PrimaryButton onPress={() => show(showDialog(drawSuccess, { backAnswer: 'close' }))}>Success</PrimaryButton>
      </Example>
      <Example name="withLogOutNotice">
        <PrimaryButton onPress={() => withLogOutNotice('exit', () => wait(3000))}>Log out</PrimaryButton>
        <PrimaryButton onPress={logOutBelowAll}>Log out below a dialog</PrimaryButton>
      </Example>
      <Example name="showAlertCard">
        {Object.entries(cards).map(([name, card]) => (
          <PrimaryButton key={name} onPress={() => show(showAlertCard(card))}>
            {name}
          </PrimaryButton>
        ))}
      </Example>
      {[exitCard('leaveSignUp'), exitCard('wrongPassword'), ...Object.values(cards)].map(card => (
        <View key={card.title} style={styles.phone}>
          <CommonAlertCard card={card} />
        </View>
      ))}
    </GalleryPart>
  );
});

const styles = StyleSheet.create({
  fields: { gap: 20 },
  fireworks: { width: 150, height: 150 },
  centred: { textAlign: 'center' },
  phone: { height: 568, marginHorizontal: -20, overflow: 'hidden' },
});
