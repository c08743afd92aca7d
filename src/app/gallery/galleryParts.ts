import type { FunctionComponent } from 'react';
import AlertsGallery from '@/components/alerts/Alerts.gallery';
import NoticesGallery from '@/components/alerts/Notices.gallery';
import BottomBarGallery from '@/components/bottom-bar/BottomBar.gallery';
import CardsGallery from '@/components/brands/Cards.gallery';
import CalendarGallery from '@/components/calendar/Calendar.gallery';
import CardOwnerGallery from '@/components/card-owner/CardOwner.gallery';
import ConsentGallery from '@/components/consent/Consent.gallery';
import DialogsGallery from '@/components/dialogs/Dialogs.gallery';
import DrawerGallery from '@/components/drawer/Drawer.gallery';
import FieldsGallery from '@/components/fields/Fields.gallery';
import RequirementsGallery from '@/components/fields/Requirements.gallery';
import PageFramesGallery from '@/components/frames/PageFrames.gallery';
import IndicatorsGallery from '@/components/indicators/Indicators.gallery';
import ListsGallery from '@/components/lists/Lists.gallery';
import LoaderGallery from '@/components/loader/Loader.gallery';
import AnimationsGallery from '@/components/media/Animations.gallery';
import PdfGallery from '@/components/pdf/Pdf.gallery';
import RefreshGallery from '@/components/refresh/Refresh.gallery';
import SelectorsGallery from '@/components/selectors/Selectors.gallery';
import TextsGallery from '@/components/texts/Texts.gallery';
import ToolTipsGallery from '@/components/tool-tips/ToolTips.gallery';
import ButtonsGallery from '@/design-system/buttons/Buttons.gallery';
import ControlsGallery from '@/design-system/controls/Controls.gallery';
import DesignHtmlTextGallery from '@/design-system/html/DesignHtmlText.gallery';
import DesignIconGallery from '@/design-system/icons/DesignIcon.gallery';
import IllustrationsGallery from '@/design-system/illustrations/Illustrations.gallery';
import PicturesGallery from '@/design-system/pictures/Pictures.gallery';
import AppTextGallery from '@/design-system/text/AppText.gallery';
import FormGallery from './Form.gallery';

/** The families of shared components, each in all its states, by the names that they have in the address. */
export const galleryParts: Record<string, FunctionComponent> = {
  addresses: TextsGallery,
  alerts: AlertsGallery,
  animations: AnimationsGallery,
  bottomBar: BottomBarGallery,
  buttons: ButtonsGallery,
  calendar: CalendarGallery,
  cardOwner: CardOwnerGallery,
  cards: CardsGallery,
  consent: ConsentGallery,
  controls: ControlsGallery,
  dialogs: DialogsGallery,
  drawer: DrawerGallery,
  fields: FieldsGallery,
  form: FormGallery,
  frames: PageFramesGallery,
  html: DesignHtmlTextGallery,
  icons: DesignIconGallery,
  illustrations: IllustrationsGallery,
  indicators: IndicatorsGallery,
  lists: ListsGallery,
  loader: LoaderGallery,
  notices: NoticesGallery,
  pdf: PdfGallery,
  pictures: PicturesGallery,
  refresh: RefreshGallery,
  requirements: RequirementsGallery,
  selectors: SelectorsGallery,
  texts: AppTextGallery,
  toolTips: ToolTipsGallery,
};
