import { AccountSummaryModel } from '../models/AccountSummaryModel';
import { api } from '../network/api';
import { ApiUrlBuilder } from '../network/ApiUrlBuilder';

export const getAccountSummary = () =>
  api.get('/account/summary', AccountSummaryModel, { headers: ApiUrlBuilder.buildAuthHeaderMap, timeoutMs: 60_000 });
