import { AccountSummaryModel } from '../models/AccountSummaryModel';
import { ApiUrlBuilder } from '../network/ApiUrlBuilder';
import { api } from '../network/api';

export const getAccountSummary = () =>
  api.get('/account/summary', AccountSummaryModel, { headers: ApiUrlBuilder.buildAuthHeaderMap, timeoutMs: 60_000 });
