import { cardSelector } from '@/content/contentLists';
import { errorTexts } from '@/content/errorTexts';
import { fetchEula, prefetchGlobalContent } from '@/content/fetching/prefetchContent';
import { loadEnvironmentConfig } from '@/core/environment/environmentConfiguration';
import { ApiErrorMapper } from '@/core/network/ApiErrorMapper';

/** Brings content up to date behind the first page, which shows stored or built-in words. */
export async function startContent() {
  ApiErrorMapper.source = errorTexts;
  await Promise.all([cardSelector.fetch(), fetchEula(), loadEnvironmentConfig(), prefetchGlobalContent()]);
}
