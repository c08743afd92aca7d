import { ApiErrorMapper } from './ApiErrorMapper';
import { ApiErrorModel } from './errorAnswers';
import { OktaError } from './OktaError';

const { source } = ApiErrorMapper;
const useMessages = (...entries: object[]) => {
  ApiErrorMapper.source = { ...source, errorMessages: entries.map(ApiErrorModel.decode) };
};

it.each([
  ['plain text', 'plain text'],
  [{ plain: 'no', html: '<b>rich</b>' }, '<b>rich</b>'],
  [{ x: 1 }, '1'],
  [{}, source.glitchText],
  ['', source.glitchText],
  [undefined, source.glitchText],
])('explains a code whose message comes as %j', (errorMessage, text) => {
  useMessages({ errorCode: '1', errorMessage });
  expect(ApiErrorMapper.messageForCode('1')).toBe(text);
});

it("prefers a page's own message for a code", () => {
  useMessages(
    { errorCode: '1', errorMessage: 'common' },
    { errorCode: '1', errorMessage: 'own', tagId: 'address' },
    { errorCode: '1', errorMessage: '', tagId: 'email' },
  );
  const response = { status: 400, headers: {}, body: '{"meta":{"code":"1"}}' };
  const messageWith = (preferredTagPath: string) => ApiErrorMapper.checkResponse(response, { preferredTagPath }).value;

  expect(messageWith('address')).toMatchObject({ message: 'own' });
  expect(messageWith('phone')).toMatchObject({ message: 'common' });
  expect(messageWith('email')).toMatchObject({ message: 'common' });
});

it('knows which errors of the identity provider have a message of their own', () => {
  expect(['00001120', '00001350', 'unheard of'].map(OktaError.messageCodeForResponse)).toEqual([
    '04061',
    '',
    undefined,
  ]);
});
