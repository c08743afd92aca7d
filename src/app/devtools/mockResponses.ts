import { makeAutoObservable, observableRef } from 'mobx';

export const httpMethods = ['GET', 'POST', 'PUT', 'DELETE', 'PATCH', 'HEAD'] as const;

export interface MockApiResponse {
  method: (typeof httpMethods)[number];
  path: string;
  /** JSON, as it was typed. */
  body: string;
  status: number;
}

const keyOf = ({ method, path, status }: MockApiResponse) => `${method}_${path}_${status}`;

/** The responses that developers have written down, until the app ends. No request looks at them. */
export class MockResponseRegistry {
  static readonly lifetime = 'app';

  responses: readonly MockApiResponse[] = [alertPreferences];

  constructor() {
    makeAutoObservable(this, { responses: observableRef }, { autoBind: true });
  }

  addResponses(added: readonly MockApiResponse[]) {
    this.responses = [...this.responses, ...added];
  }

  /** Each with all others of the same method and path. */
  removeResponses(removed: readonly MockApiResponse[]) {
    const keys = removed.map(keyOf);
    this.responses = this.responses.filter(response => !keys.includes(keyOf(response)));
  }
}

/** What is wrong with an endpoint; undefined when nothing is. */
export function faultOfEndpoint(path: string): string | undefined {
  if (!path) return 'Endpoint is required';
  return path.startsWith('/') ? undefined : 'Endpoint must start with "/"';
}

/** What is wrong with a response; undefined when nothing is. It may be written as in code, with single quotes and a comma behind the last entry. */
export function faultOfResponse(body: string): string | undefined {
  if (!body) return 'Response is required';
  const value = parsed(body) ?? parsed(normalized(body));
  if (value === undefined) return 'Response must be a valid JSON string';
  return typeof value === 'object' && value !== null ? undefined : 'Response must be a valid JSON object or array';
}

function parsed(json: string): unknown {
  try {
    return JSON.parse(json);
  } catch {
    return undefined;
  }
}

const normalized = (body: string) =>
  body
    .replace(/'([^']*)'/g, '"$1"')
    .replaceAll("'", '"')
    .replace(/,(\s*[}\]])/g, '$1');

const alertType = (type: string, minAmount = 0, maxAmount = 0) => ({
  alertType: type,
  minAmount,
  maxAmount,
  amountRequired: maxAmount > 0,
});

const alertPreferences: MockApiResponse = {
  method: 'GET',
  path: 'api/ac/v1/card-services/alerts/preferences',
  status: 200,
  body: JSON.stringify(
    {
      channels: ['email', 'text'],
      systemAlerts: {
        primaryAlerts: [
          alertType('purchaseExceeds', 1, 9_999_999),
          alertType('withinCreditLimit', 1, 9_999_999),
          alertType('exceedsCreditLimit'),
          alertType('onlineByPhone'),
          alertType('purchaseOutsideUS'),
        ],
        authBuyerAlerts: [
          alertType('purchaseExceeds', 1, 9_999_999),
          alertType('onlineByPhone'),
          alertType('purchaseOutsideUS'),
        ],
      },
      authBuyers: [
        { accountEndingIn: '1405', authSeqNo: 3, firstName: 'TESTONE', lastName: 'AUTHBUYER' },
        { accountEndingIn: '1413', authSeqNo: 4, firstName: 'TESTTWO', lastName: 'AUTHBUYER' },
      ],
      accountAlerts: [],
    },
    undefined,
    2,
  ),
};
