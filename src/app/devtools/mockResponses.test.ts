import { faultOfEndpoint, faultOfResponse, type MockApiResponse, MockResponseRegistry } from './mockResponses';

it.each([
  ['', 'Endpoint is required'],
  ['api/cards', 'Endpoint must start with "/"'],
  ['/api/cards', undefined],
])('says what is wrong with the endpoint "%s"', (path, fault) => expect(faultOfEndpoint(path)).toBe(fault));

it.each([
  ['', 'Response is required'],
  ['{"text": "it\'s"}', undefined],
  ["{'a': 1, 'b': ['c',],}", undefined],
  ['{"a": 1', 'Response must be a valid JSON string'],
  ['3', 'Response must be a valid JSON object or array'],
  ['null', 'Response must be a valid JSON object or array'],
])('says what is wrong with the response %s', (body, fault) => expect(faultOfResponse(body)).toBe(fault));

it('removes a response with all others of its method and path', () => {
  const registry = new MockResponseRegistry();
  const response: MockApiResponse = { method: 'GET', path: '/cards', body: '{}', status: 200 };
  registry.addResponses([response, { ...response, method: 'PUT' }, { ...response, body: '[]' }]);

  registry.removeResponses([response]);

  expect(registry.responses.map(({ method, path }) => `${method} ${path}`)).toEqual([
    'GET api/ac/v1/card-services/alerts/preferences',
    'PUT /cards',
  ]);
});
