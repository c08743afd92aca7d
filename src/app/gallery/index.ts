import type { ComponentType } from 'react';

export interface GalleryPart {
  title: string;
  load(): Promise<{ default: ComponentType }>;
}

/** One line for each family of shared components; each shows them in all their states. */
export const galleryParts: Record<string, GalleryPart> = {
  pictures: { title: 'Pictures', load: () => import('@/design-system/pictures/Pictures.gallery') },
  texts: { title: 'Text styles', load: () => import('@/design-system/text/AppText.gallery') },
  buttons: { title: 'Buttons', load: () => import('@/design-system/buttons/Buttons.gallery') },
  html: { title: 'HTML texts', load: () => import('@/design-system/html/DesignHtmlText.gallery') },
  controls: {
    title: 'Radio buttons, check boxes, switches',
    load: () => import('@/design-system/controls/Controls.gallery'),
  },
  illustrations: {
    title: 'Illustrations',
    load: () => import('@/design-system/illustrations/Illustrations.gallery'),
  },
  icons: { title: 'Icons', load: () => import('@/design-system/icons/DesignIcon.gallery') },
  overlays: { title: 'Overlays', load: () => import('@/components/overlays/Overlays.gallery') },
  frames: { title: 'Page frames', load: () => import('@/components/frames/PageFrames.gallery') },
  fields: { title: 'Fields', load: () => import('@/components/fields/Fields.gallery') },
  brands: { title: 'Cards of brands', load: () => import('@/components/brands/BrandCardTile.gallery') },
  lists: { title: 'Lists', load: () => import('@/components/lists/Lists.gallery') },
  indicators: { title: 'Steps and pages', load: () => import('@/components/indicators/Indicators.gallery') },
  addresses: { title: 'Texts with addresses', load: () => import('@/components/texts/Texts.gallery') },
  consent: { title: 'Consent', load: () => import('@/components/consent/Consent.gallery') },
  animations: { title: 'Animations', load: () => import('@/components/media/Animations.gallery') },
  'bottom-bar': { title: 'Bottom bar', load: () => import('@/components/bottom-bar/BottomBar.gallery') },
  selectors: { title: 'Selectors', load: () => import('@/components/selectors/Selectors.gallery') },
  drawer: { title: 'Side menu', load: () => import('@/components/drawer/Drawer.gallery') },
  form: { title: 'A form', load: () => import('./Form.gallery') },
  requirements: {
    title: 'Requirements of a field',
    load: () => import('@/components/fields/Requirements.gallery'),
  },
  loader: { title: 'Loader', load: () => import('@/components/loader/Loader.gallery') },
  toolTips: { title: 'Tool tips', load: () => import('@/components/tool-tips/ToolTips.gallery') },
  dialogs: { title: 'Dialogs and sheets', load: () => import('@/components/dialogs/Dialogs.gallery') },
};
