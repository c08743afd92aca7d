import type { ComponentType } from 'react';
import BottomBarGallery from '@/components/bottom-bar/BottomBar.gallery';
import BrandCardTileGallery from '@/components/brands/BrandCardTile.gallery';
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

export interface GalleryPart {
  title: string;
  Part: ComponentType;
}

/** One line for each family of shared components; each shows them in all their states. */
export const galleryParts: Record<string, GalleryPart> = {
  pictures: { title: 'Pictures', Part: PicturesGallery },
  texts: { title: 'Text styles', Part: AppTextGallery },
  buttons: { title: 'Buttons', Part: ButtonsGallery },
  html: { title: 'HTML texts', Part: DesignHtmlTextGallery },
  controls: { title: 'Radio buttons, check boxes, switches', Part: ControlsGallery },
  illustrations: { title: 'Illustrations', Part: IllustrationsGallery },
  icons: { title: 'Icons', Part: DesignIconGallery },
  frames: { title: 'Page frames', Part: PageFramesGallery },
  fields: { title: 'Fields', Part: FieldsGallery },
  brands: { title: 'Cards of brands', Part: BrandCardTileGallery },
  lists: { title: 'Lists', Part: ListsGallery },
  indicators: { title: 'Steps and pages', Part: IndicatorsGallery },
  addresses: { title: 'Texts with addresses', Part: TextsGallery },
  consent: { title: 'Consent', Part: ConsentGallery },
  animations: { title: 'Animations', Part: AnimationsGallery },
  bottomBar: { title: 'Bottom bar', Part: BottomBarGallery },
  selectors: { title: 'Selectors', Part: SelectorsGallery },
  drawer: { title: 'Side menu', Part: DrawerGallery },
  form: { title: 'A form', Part: FormGallery },
  requirements: { title: 'Requirements of a field', Part: RequirementsGallery },
  loader: { title: 'Loader', Part: LoaderGallery },
  toolTips: { title: 'Tool tips', Part: ToolTipsGallery },
  dialogs: { title: 'Dialogs and sheets', Part: DialogsGallery },
};
