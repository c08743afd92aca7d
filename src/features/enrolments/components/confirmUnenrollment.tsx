import { observer } from 'mobx-react-lite';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { fillVantelLabel } from '../controllers/fillVantelLabel';
import { accountVantelOfferTexts } from '../texts/accountVantelOfferTexts';
import { unenrollTexts as texts } from '../texts/accountVantelPageTexts';

const actions = {
  unenroll: 'Unenroll in Account Vantel Yes Unenroll Link',
  keep: 'Unenroll in Account Vantel Stay Enrolled Link',
};

/** Says what people give up with their payment protection; true when they want to. */
export async function confirmUnenrollment(): Promise<boolean> {
  const answer = await showAlertCard<'unenroll' | 'keep' | 'close'>(
    {
      type: 'wideSheet',
      title: fillVantelLabel(texts.title),
      picture: <UnenrollPicture />,
      message: ContentPlaceholders.fill(texts.consequences),
      buttons: [
        {
          answer: 'unenroll',
          label: fillVantelLabel(texts.unenroll),
          spoken: fillVantelLabel(texts.unenrollAccessibility),
        },
        { answer: 'keep', label: fillVantelLabel(texts.keep), spoken: texts.spokenKeep, look: 'secondary' },
      ],
      closeAnswer: 'close',
      closeLabel: accountVantelOfferTexts.close,
    },
    { name: 'Account Vantel Unenroll' },
  );
  if (answer === 'unenroll' || answer === 'keep') {
    AdobeAnalyticsServices.adobeTrackAction('Account Vantel', actions[answer], { loggedIn: true });
  }
  return answer === 'unenroll';
}

const UnenrollPicture = observer(function UnenrollPicture() {
  const { usesUnifiedBranding } = useDesignTheme();
  return (
    <ImageSourceView
      source={usesUnifiedBranding ? texts.unifiedPicture : texts.picture}
      style={{ width: 120, height: 120 }}
    />
  );
});
