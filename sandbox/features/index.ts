import type { SandboxCopy } from '../SandboxCopy';
import { addCrashReports } from './crashReports';

/** What each feature adds to a bank: its addresses, native services and memory. */
export const features: ((bank: SandboxCopy) => void)[] = [addCrashReports];
