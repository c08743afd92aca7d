import { withoutRepetition } from '@/components/frames/HeaderRow';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillHtml, fillText } from '@/content/placeholders/fillValues';
import type { AmountInCents } from '@/core/records/conversions';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { formatDateMmDdYyyy } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import type { BalanceTransferOffer } from '../data/balanceTransferOffers';

interface TransferDetails {
  amount: AmountInCents;
  totalAmount: AmountInCents;
  cardNumber: string;
  bankName: string;
}

const noTransfer: TransferDetails = { amount: 0, totalAmount: 0, cardNumber: '', bankName: '' };

/** Fills in what the bank's texts leave open about an offer, and about the transfer that somebody is making. */
export const fillOffer = (text: string, offer: BalanceTransferOffer, transfer?: TransferDetails) =>
  fillText(withCardOnce(ContentPlaceholders.fillPlainText(text)), valuesOf(offer, transfer));

export const fillOfferHtml = (html: string, offer: BalanceTransferOffer, transfer?: TransferDetails) =>
  fillHtml(withCardOnce(ContentPlaceholders.fill(html)), valuesOf(offer, transfer));

const withCardOnce = (text: string) => withoutRepetition(text, LocalStorageService.readClientCapabilities().clientName);

/** The names are the editors', odd spellings included. "bt_minimun_fee" is the smallest transfer. */
function valuesOf(offer: BalanceTransferOffer, { amount, totalAmount, cardNumber, bankName } = noTransfer) {
  const months = offer.promoMonths.toFixed(0);
  const minTransfer = formatCurrency(offer.minTransferAmount);
  return {
    bt_available_amount: formatCurrency(offer.availableCredit),
    bt_max_transfer_amount: formatCurrency(offer.maxTransferAmount),
    bt_minimun_fee: minTransfer,
    bt_minimun_transfer: minTransfer,
    bt_offer_end_date: formatDateMmDdYyyy(offer.btOfferEndDate),
    bt_rate_type: offer.rateType,
    promo_apr: offer.promoApr.toFixed(2),
    promo_month: months,
    promo_months: months,
    promo_end_date: formatDateMmDdYyyy(offer.promoEndDate),
    promo_fee_percent: offer.promoFeePercent.toFixed(2),
    promo_min_fee_amount: formatCurrency(offer.promoMinFeeAmount),
    regular_apr: offer.regularApr.toFixed(2),
    transfer_amount: formatCurrency(amount),
    bt_total_tranfer_amount: formatCurrency(totalAmount),
    card_number: cardNumber,
    card_number_last_four: '',
    card_issuer: bankName,
  };
}
