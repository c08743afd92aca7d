import { observer } from 'mobx-react-lite';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import type { EditNameSuccessArgs } from '@/navigation/destinations/ProfileRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { nameSavedTexts as texts } from '../texts/editNameTexts';

/** The bank has the new name, and sends a card with it. */
export const EditNameSuccessPage = observer(function EditNameSuccessPage({ extra }: PageProps<EditNameSuccessArgs>) {
  const close = () => void router.pop();
  return (
    <SettingsBackgroundPage
      title={texts.title}
      onBack={close}
      footer={
        <PrimaryButton aria-label={texts.doneAccessibility} testID="nameChangeButtonKey" onPress={close}>
          {texts.done}
        </PrimaryButton>
      }
    >
      <OptionalReplayMask mask>
        <AppText token="headline8">{`${extra.firstName} ${extra.lastName}`}</AppText>
      </OptionalReplayMask>
      <DesignHtmlText html={texts.information} />
    </SettingsBackgroundPage>
  );
});
