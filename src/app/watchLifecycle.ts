import { reaction } from 'mobx';
import { AppState, type AppStateStatus } from 'react-native';
import { publicAlerts } from '@/content/contentLists';
import { CrashLog } from '@/core/crash/CrashLog';
import { session } from '@/core/session/Session';
import { AppNativeChannel } from '@/platform/AppNativeChannel';
import { clearTemporaryFiles, clearTemporaryFilesAtLogOut } from '@/platform/temporaryFiles';

// Crash reports have always named the states so.
const reportedNames: Partial<Record<AppStateStatus, string>> = { active: 'resumed', background: 'paused' };

/** Partners' pages, too, must not know the next cardholder by the last one. */
function leaveNoTrace() {
  clearTemporaryFilesAtLogOut();
  AppNativeChannel.clearWebViews().catch(error => CrashLog.log(`Web views could not be cleared: ${error}`));
}

/** The bank may have closed the app meanwhile, or opened it again. Whoever is signed in hears of that after the log-out. */
function hearBank() {
  if (!session.isOpen) void publicAlerts.fetch();
}

export function watchLifecycle() {
  AppState.addEventListener('change', state => {
    void CrashLog.log(`AppLifecycleState.${reportedNames[state] ?? state}`);
    if (state === 'active') hearBank();
    else clearTemporaryFiles();
  });
  reaction(() => session.scope, hearBank);
  // At the start, too: an app that was killed had no time to log out.
  reaction(() => session.scope, leaveNoTrace, { fireImmediately: true });
}
