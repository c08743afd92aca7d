import { api, apiPath } from '@/core/network/api';
import { nested, orElse, type RecordOf, record, text } from '@/core/records/record';

/** A picture in Base64; empty where the certificate has none. */
const CertificateBarCode = record('CertificateBarCode', {
  binaryData: text(),
  mimeType: orElse(text(), 'image/png'),
});
export type CertificateBarCode = RecordOf<typeof CertificateBarCode>;

const BarCodeAnswer = record('BarCodeAnswer', { barCodeImage: nested(CertificateBarCode) });

export const getCertificateBarCode = async (certificateNo: string) => {
  const answer = await api.get(apiPath`/rewards/certificates/${certificateNo}/barcode`, BarCodeAnswer, {
    // The address has the certificate's number, which no log may hold.
    tag: 'rewardsCertificateBarcode',
  });
  return answer.map(({ barCodeImage }) => barCodeImage);
};
