import { watched } from '@/shared/events/watched';

/** From the press on "Send" or "Request" until its outcome is told. */
export const isQuickActionUnderWay = watched(false);
