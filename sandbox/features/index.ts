import type { SandboxCopy } from '../SandboxCopy';
import { addAccount } from './account';
import { addAnalytics } from './analytics';
import { addCards } from './cards';
import { addClientProperties } from './clientProperties';
import { addContent } from './content';
import { addCrashReports } from './crashReports';
import { addDeviceData } from './deviceData';
import { addEncryption } from './encryption';
import { addGallery } from './gallery';
import { addIdentity } from './identity';
import { addWebPages } from './webPages';

/** What each feature adds to a bank: its addresses, native services and memory. */
export const features: ((bank: SandboxCopy) => void)[] = [
  addAccount,
  addAnalytics,
  addCards,
  addClientProperties,
  addContent,
  addCrashReports,
  addDeviceData,
  addEncryption,
  addGallery,
  addIdentity,
  addWebPages,
];
