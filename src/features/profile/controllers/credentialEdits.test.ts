import { waitFor } from '@testing-library/react-native';
import * as dialogs from '@/components/dialogs/showAppErrorDialog';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { sandboxPassword } from '../../../../sandbox/cardholders';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { changePassword } from '../data/changePassword';
import { editPasswordTexts } from '../texts/editPasswordTexts';
import { editUsernameTexts } from '../texts/editUsernameTexts';
import { EditPasswordController } from './EditPasswordController';
import { EditUsernameController } from './EditUsernameController';
import { ProfileController } from './ProfileController';

const sandbox = startSandbox();
const showError = jest.spyOn(dialogs, 'showErrorDialogWithHaptics').mockReturnValue();

const changePasswordPath = '/idp/myaccount/password/change-password';

beforeEach(async () => {
  jest.clearAllMocks();
  await sandbox.signIn('jane_roe');
  await startWithEmptyPages('/settings/edit-username-and-password');
  await controllerOf(SharedDataRepository).get();
});

function editPassword(newPassword: string, newPasswordAgain = newPassword) {
  const edit = new EditPasswordController();
  edit.form.change({ currentPassword: sandboxPassword, newPassword, newPasswordAgain });
  return edit;
}

const unmet = 'Your new password does not meet the requirements. Please try again.';
const invalid = 'Please enter a valid password';
const hasName = 'Your password cannot include your first or last name.';

it.each([
  [
    ['', ''],
    ['Please enter new password and try again.', 'Please enter verify password and try again.'],
  ],
  [['Sunny-Day24'], [unmet, invalid]],
  [['Sünny-Day2024'], [unmet, invalid]],
  [
    ['Sunny-Day2024', 'Sunny-Day2025'],
    [undefined, "That doesn't match your password."],
  ],
  [['Sunny-jANE-2024'], [hasName, hasName]],
])('refuses the new password %j', async ([password, again], [newPassword, newPasswordAgain]) => {
  const edit = editPassword(password, again);
  await edit.submit();

  expect(edit.form.errors).toEqual({ newPassword, newPasswordAgain });
  expect(await sandbox.received(changePasswordPath)).toEqual([]);
});

it('sends a password as typed, and says below it why the bank refuses it', async () => {
  const body = {
    errorCode: 'E0000001',
    errorCauses: [{ errorSummary: 'password: Password has been used too recently' }],
  };
  await sandbox.answer({ path: changePasswordPath, status: 400, body });
  const edit = editPassword('Sunny-Day2024');
  await edit.submit();

  expect(await sandbox.received(changePasswordPath)).toMatchObject([
    { body: { oldPassword: sandboxPassword, newPassword: 'Sunny-Day2024' } },
  ]);
  expect(edit.form.errors.newPassword).toContain('You can’t use any of your recent passwords.');
  expect(showError).not.toHaveBeenCalled();
});

it.each([
  [409, 'Username is not available. Please choose a different username.'],
  [500, expect.stringContaining("It's not you! It's us.")],
])('after status %s calls a user name taken only when the bank does', async (status, message) => {
  await sandbox.answer({ path: '/api/ac/v1/profile/credentials/username-check', status });
  const edit = new EditUsernameController();
  edit.form.change({ username: 'janet_roe' });
  await edit.submit();

  expect(showError.mock.calls).toEqual([[message, 'Alert']]);
});

it('takes nobody’s own user name for a new one, though their profile is not there yet', async () => {
  await sandbox.answer({ path: '/api/ac/v1/profile/credentials/username-check', status: 409 });
  const edit = new EditUsernameController();
  edit.form.change({ username: 'jane_roe' });
  await edit.submit();

  expect(showError.mock.calls).toEqual([[editUsernameTexts.takenError, 'Alert']]);
});

it('tells the bank whose password was changed, though their profile was not there yet', async () => {
  await editPassword('Sunny-Day2024').submit();

  const log = { eventType: 'PASSWORDCHANGE', username: 'jane_roe@tesselcashback' };
  await waitFor(async () =>
    expect(await sandbox.received('/api/ac/v1/useractivity/authenticate/refine')).toMatchObject([{ body: log }]),
  );
});

it('remembers no user name on a phone that has remembered none', async () => {
  const edit = new EditUsernameController();
  edit.form.change({ username: 'janet_roe' });
  await edit.submit();

  expect(await sandbox.received('/api/ac/v1/profile/credentials/username')).toHaveLength(1);
  expect(await SecureStorageService.hasUserId()).toBe(false);
});

describe('after a change without an answer', () => {
  const profilePath = '/api/ac/v1/profile';
  const usernamePath = `${profilePath}/credentials/username`;

  it('a new user name is remembered as soon as it shows, and "not available" only for others', async () => {
    await SecureStorageService.saveUserId('jane_roe');
    await controllerOf(ProfileController).profileInfo.get();
    await sandbox.answer({ path: usernamePath, status: 0, times: 1 });
    const edit = new EditUsernameController();
    edit.form.change({ username: 'Janet_Roe' });
    await edit.submit();
    expect(showError.mock.calls).toEqual([[editUsernameTexts.outcomeUnknown, 'Alert']]);

    await sandbox.answer({ path: profilePath, body: { username: 'JANET_ROE' } });
    await controllerOf(ProfileController).profileInfo.load();
    await waitFor(async () => expect(await SecureStorageService.readUserId()).toBe('janet_roe'));

    await sandbox.answer({ path: `${usernamePath}-check`, status: 409 });
    await edit.submit();
    expect(showError).toHaveBeenCalledTimes(1);
    expect(await sandbox.received(usernamePath)).toHaveLength(1);
  });

  it('a password that was right until then is no guess, and the new one is looked for before another try', async () => {
    await controllerOf(ProfileController).profileInfo.get();
    await sandbox.answer({ path: changePasswordPath, status: 0, times: 1 });
    const edit = editPassword('Sunny-Day2024');
    await edit.submit();
    expect(showError.mock.calls).toEqual([[editPasswordTexts.outcomeUnknown, 'Alert']]);

    const wrong = { errorCode: 'E0000001', errorCauses: [{ errorSummary: 'password: Old Password is not correct' }] };
    await sandbox.answer({ path: changePasswordPath, status: 400, body: wrong });
    await edit.submit();
    expect(edit.form.errors).toEqual({ currentPassword: "That doesn't match your password." });
    expect(LocalStorageService.wrongPasswordCount).toBe(0);

    await sandbox.answer({ path: profilePath, body: { passwordUpdatedDate: EasternTime.today() } });
    await edit.submit();
    expect(edit.form.errors).toEqual({});
    expect(await sandbox.received(changePasswordPath)).toHaveLength(2);
  });

  it('the new password is recognised by its day, also when the profile was not there yet', async () => {
    await sandbox.answer(
      { path: changePasswordPath, status: 0 },
      { path: profilePath, body: { passwordUpdatedDate: '2020-02-03' }, times: 1 },
      { path: profilePath, body: { passwordUpdatedDate: EasternTime.today() } },
    );
    await editPassword('Sunny-Day2024').submit();
    expect(showError).not.toHaveBeenCalled();
  });
});

it('takes the bank at its word when it refuses another password after an unclear try', async () => {
  await controllerOf(ProfileController).profileInfo.get();
  await sandbox.answer({ path: changePasswordPath, status: 0, times: 1 });
  const edit = editPassword('Sunny-Day2024');
  await edit.submit();
  // The bank takes it late.
  await changePassword(sandboxPassword, 'Sunny-Day2024');

  edit.form.change({ newPassword: 'Other-Day2025', newPasswordAgain: 'Other-Day2025' });
  await edit.submit();

  expect(edit.form.errors.currentPassword).toBe("That doesn't match your password.");
});
