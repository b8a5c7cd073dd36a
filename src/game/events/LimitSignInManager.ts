/** A sign-in for a few days only. No operator has opened it. */
export class LimitSignInManager {
  readonly activityAwitch: boolean = false;
}
