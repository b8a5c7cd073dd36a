/** A sign-in for a few days only. No operator has opened it. */
export class LimitSignInManager {
  readonly activityAwitch: boolean = false;

  getTodayInfo(): { day: number; adCount: number } {
    return { day: 1, adCount: 0 };
  }
}
