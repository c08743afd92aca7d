import { waitFor } from '@testing-library/react-native';
import { startSandbox } from '../../../sandbox/startSandbox';
import { integer, record, text } from '../records/record';
import { session } from '../session/Session';
import { ApiErrorMapper } from './ApiErrorMapper';
import { ApiFailure, NetworkFailure, StepUpRequiredFailure, UnexpectedFailure } from './ApiFailure';
import { ApiUrlBuilder } from './ApiUrlBuilder';
import { ignoreAnswer, listAnswer } from './answers';
import { api, apiPath } from './api';
import { ApiErrorModel } from './errorAnswers';

const sandbox = startSandbox();
const path = '/api/ac/v1/travel-notices';
const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

const Notice = record('Notice', { country: text(), days: integer() });
const { glitchText, networkText } = ApiErrorMapper.source;
const refusal = (code: string) => ({ meta: { code, message: 'For the bank only', mobilePhoneLast4: '1234' } });

beforeEach(() => {
  const known = { errorCode: '04711', errorMessage: { html: 'Call us before you leave.' } };
  ApiErrorMapper.source = { ...ApiErrorMapper.source, errorMessages: [ApiErrorModel.decode(known)] };
});

it('sends a body and gives the decoded answer', async () => {
  await sandbox.answer({ method: 'POST', path, body: { country: 'Norway', days: '3' } });

  const result = await api.post('/travel-notices', { country: 'Norway' }, Notice, { query: { soon: 'yes' } });

  expect(result.isRight() && result.value).toEqual({ country: 'Norway', days: 3 });
  expect(await sandbox.received(path)).toMatchObject([{ body: { country: 'Norway' }, query: { soon: 'yes' } }]);
});

it('brings files and sends them under their own names', async () => {
  await sandbox.answer({ method: 'GET', path, body: 'PDF é' });
  await sandbox.answer({ method: 'POST', path, body: {} });
  const file = await api.download('/travel-notices');
  const bytes = file.getOrElse(() => new Uint8Array());
  expect(new TextDecoder().decode(bytes)).toBe('PDF é');

  const part = { name: 'file1', fileName: 'My "visa" é.pdf', type: 'application/pdf', bytes };
  await api.upload('/travel-notices', [part], ignoreAnswer);

  const [, upload] = await sandbox.received(path);
  expect(upload.body).toEqual({ file1: { name: 'My "visa" é.pdf', type: 'application/pdf', size: 6 } });
});

it('keeps an id from leading to another address', async () => {
  await sandbox.answer({ path: '/api/ac/v1/cards/..%2F..%2Fall%3F/lock', body: {} });
  expect((await api.get(apiPath`/cards/${'../../all?'}/lock`, ignoreAnswer)).isRight()).toBe(true);

  for (const id of ['', '.', '..']) {
    expect((await api.delete(apiPath`/cards/${id}`, ignoreAnswer)).isRight()).toBe(false);
  }
  expect((await sandbox.received()).filter(({ path: received }) => received.includes('/cards'))).toHaveLength(1);
});

it('lets no cache keep what the bank tells, and shows the access token to nobody else', async () => {
  await sandbox.signIn();
  await api.get('/travel-notices', ignoreAnswer);
  await api.get('/travel-notices', ignoreAnswer, { headers: async () => ({ Cookie: 'PF=1' }) });
  await api.download('https://files.example/api/ac/v1/travel-notices');
  // These leave the account API, however the steps back are written.
  for (const back of ['../', '%2e%2E/', '..%2f', '%2E.%5C', '..;/']) {
    await api.download(ApiUrlBuilder.apiUri(`/letters/${back}${back}${back}elsewhere`));
  }
  await api.get(apiPath`/cards/${'a/b'}`, ignoreAnswer);

  const received = await sandbox.received();
  const [own, visit, foreign] = received.filter(request => request.path === path);
  expect(visit.headers).toMatchObject({ 'cache-control': 'no-store' });
  expect(own.headers).toMatchObject({ authorization: expect.stringMatching(/^Bearer ./), 'cache-control': 'no-store' });
  const others = [foreign, ...received.filter(request => request.path.endsWith('elsewhere'))];
  expect(others.map(({ headers }) => headers.authorization)).toEqual(Array(6).fill(undefined));
  expect(received.at(-1)?.headers).toHaveProperty('authorization');
});

it('tells why a file does not come', async () => {
  await sandbox.answer({ path, status: 400, body: refusal('04711') });
  expect((await api.download('/travel-notices')).value).toMatchObject({ message: 'Call us before you leave.' });
});

describe('a failure comes back as a value with its text', () => {
  it.each([
    ['no connection', { status: 0 }, { message: networkText }, NetworkFailure],
    ['no answer in time', { delayMs: 300 }, { message: glitchText }, UnexpectedFailure],
    [
      '400, known code',
      { status: 400, body: refusal('04711') },
      { message: 'Call us before you leave.', code: '04711' },
    ],
    ['400, unknown code', { status: 400, body: refusal('1') }, { message: glitchText, code: '1', status: 400 }],
    ['401, step-up', { status: 401, body: refusal('26001') }, { stepUp: { mobilePhoneLastFour: '1234' } }],
    ['403, step-up', { status: 403, body: refusal('26002') }, { code: '26002', status: 403 }, StepUpRequiredFailure],
    ['401, empty body', { status: 401 }, { message: glitchText, code: undefined }],
    ['403, not JSON', { status: 403, body: '<html>' }, { message: glitchText }],
    ['204', { status: 204 }, { message: glitchText, status: 204 }],
    ['302', { status: 302, headers: { location: '/elsewhere' } }, { message: glitchText }],
    ['success that is not JSON', { status: 200, body: 'Jane Roe' }, { message: glitchText }, UnexpectedFailure],
    ['success without a body', { status: 200 }, { message: glitchText }, UnexpectedFailure],
    ['a list in place of a record', { body: [] }, { message: glitchText }, UnexpectedFailure],
  ])('%s', async (_case, answer, failure, type = ApiFailure) => {
    await sandbox.answer({ path, ...answer });

    const result = await api.get('/travel-notices', Notice, { timeoutMs: 'delayMs' in answer ? 100 : undefined });

    expect(result.value).toMatchObject(failure);
    expect(result.value).toBeInstanceOf(type);
  });

  it('a made-up code, for which nobody has to prove anything', async () => {
    await sandbox.answer({ path, status: 401, body: refusal('constructor') });
    expect((await api.get('/travel-notices', Notice)).value).not.toBeInstanceOf(StepUpRequiredFailure);
  });

  it('a record in place of a list', async () => {
    await sandbox.answer({ path, body: {} });
    const result = await api.get('/travel-notices', listAnswer(Notice));
    expect(result.value).toBeInstanceOf(UnexpectedFailure);
  });
});

it('writes neither ids nor bodies into the crash log', async () => {
  await sandbox.answer({ path: `${path}/5550101234`, status: 200, body: 'Jane Roe' });

  await api.delete('/travel-notices/5550101234', Notice);

  const reports = async () => JSON.stringify(await sandbox.received('/__sandbox/native/crash.recordError'));
  await waitFor(async () => expect(await reports()).toContain('DELETE /travel-notices/…'));
  expect(await reports()).not.toMatch(/Jane|5550101234/);
});

it('a request never settles once its session has ended, and leaves no trace', async () => {
  await sandbox.answer({ path, status: 500, delayMs: 200 });
  const settled = jest.fn();
  void api.post('/travel-notices', {}, Notice).then(settled);
  await waitFor(async () => expect(await sandbox.received(path)).toHaveLength(1));

  session.end();
  await pause(250);

  expect(await sandbox.received(path)).toHaveLength(1);
  expect(settled).not.toHaveBeenCalled();
  expect(await sandbox.received('/__sandbox/native/crash.log')).toEqual([]);
});

it.each([
  { begun: 'before the sign-in', isOpen: false, settles: 1 },
  { begun: 'after it', isOpen: true, settles: 0 },
])('a request from $begun whose headers fail after a log-out settles $settles times', async ({ isOpen, settles }) => {
  if (isOpen) session.open();
  const settled = jest.fn();
  const headers = async () => {
    session.end();
    throw new Error('There is no token');
  };
  void api.get('/travel-notices', Notice, { headers }).then(settled);
  await pause(50);

  expect(settled).toHaveBeenCalledTimes(settles);
});

it('a request is not sent with the token of the next session', async () => {
  void api.post('/travel-notices', {}, Notice);
  session.end();
  await pause(50);

  expect(await sandbox.received(path)).toEqual([]);
});
