import { reaction } from 'mobx';
import { AppState, type AppStateStatus } from 'react-native';
import { CrashLog } from '@/core/crash/CrashLog';
import { session } from '@/core/session/Session';
import { clearTemporaryFiles, clearTemporaryFilesAtLogOut } from '@/platform/temporaryFiles';

// Crash reports have always named the states so.
const reportedNames: Partial<Record<AppStateStatus, string>> = { active: 'resumed', background: 'paused' };

export function watchLifecycle() {
  AppState.addEventListener('change', state => {
    void CrashLog.log(`AppLifecycleState.${reportedNames[state] ?? state}`);
    if (state !== 'active') clearTemporaryFiles();
  });
  reaction(() => session.scope, clearTemporaryFilesAtLogOut);
}
