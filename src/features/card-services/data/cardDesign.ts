import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { jsonObjectOf } from '@/core/network/answers';
import { api } from '@/core/network/api';
import type { HttpResponse } from '@/core/network/http';

/** The address at which the cardholder can choose a picture for the card, on a site of another company. */
export const getPersonalizationLink = () =>
  PerformanceMonitor.timeAction('Card Design', () =>
    api.get('/card-image-personalization-link', readLink, {
      headers: () => ApiUrlBuilder.buildBearerHeaders({ referer: EnvironmentEndpoints.accountProfileUrl }),
    }),
  );

function readLink(response: HttpResponse): string {
  const { cardImagePersonalizationLink: link } = jsonObjectOf(response);
  if (typeof link !== 'string' || !link) throw new TypeError('The answer has no link');
  return link;
}
