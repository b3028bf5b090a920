/*
 * Turns a failure class into a translated sentence; only the one for an unreachable host names the
 * hosts.
 */
import type { TFunction } from 'i18next';
import type { PrepareFailureClass } from './model-readiness';

/** Why a download did not finish, and what to do about it. */
export function modelFailureText(t: TFunction, failureClass: PrepareFailureClass, hosts: string): string {
  switch (failureClass) {
    case 'offline':
      return t('models.failedOffline');
    case 'host_unreachable':
      return t('models.failedHost', { hosts });
    case 'interrupted':
      return t('models.failedInterrupted');
    case 'disk_full':
      return t('models.failedDiskFull');
    case 'not_writable':
      return t('models.failedNotWritable');
    case 'checksum':
      return t('models.failedChecksum');
    case 'busy':
      return t('models.failedBusy');
    // Takes in "cancelled" and "unknown", and would also take any class added later without a
    // compile error.
    default:
      return t('models.failedUnknown');
  }
}
