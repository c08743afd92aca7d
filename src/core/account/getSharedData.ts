import { SharedData } from '../models/SharedData';
import { api } from '../network/api';
import { ApiUrlBuilder } from '../network/ApiUrlBuilder';

/** Asks the bank anew; most callers want what `SharedDataRepository` keeps. */
export const getSharedData = () =>
  api.get('/account/shared-data', SharedData, { headers: ApiUrlBuilder.buildAuthHeaderMap });
