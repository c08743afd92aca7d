import { SharedData } from '../models/SharedData';
import { ApiUrlBuilder } from '../network/ApiUrlBuilder';
import { keptAnswer } from '../network/answers';
import { api } from '../network/api';

/** Asks the bank anew; most callers want what `SharedDataRepository` keeps. */
export const getSharedData = () =>
  api.get('/account/shared-data', keptAnswer(SharedData), { headers: ApiUrlBuilder.buildAuthHeaderMap });
