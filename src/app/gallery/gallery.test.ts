import { testPages } from '../../../sandbox/testPages';
import { GalleryPage } from './GalleryPage';
import { galleryParts } from './galleryParts';

const parts = Object.entries(galleryParts).map(([name, Part]) => ({ path: `/gallery/${name}`, page: () => Part }));

testPages([{ path: '/gallery', page: () => GalleryPage }, ...parts]);
