import { withoutRepetition } from '@/components/frames/HeaderRow';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { LocalStorageService } from '@/core/storage/LocalStorageService';

const once = (text: string) => withoutRepetition(text, LocalStorageService.readClientCapabilities().clientName);

/** Fills in the names of store and card, which mostly begin with the same words. */
export const nameCardInHtml = (html: string) => once(ContentPlaceholders.fill(html));

export const nameCard = (text: string) => once(ContentPlaceholders.fillPlainText(text));
