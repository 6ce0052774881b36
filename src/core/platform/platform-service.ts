import { Injectable } from '@angular/core';
import { simulatedDevice } from '@generated/build';

type Native = { getPlatform?(): string; isNativePlatform?(): boolean } | undefined;

/** The one place that knows what the app runs on. */
@Injectable({ providedIn: 'root' })
export class PlatformService {
  /** The shell of the installed app puts this object into the page before any script runs. */
  private readonly native = (globalThis as { Capacitor?: Native }).Capacitor;

  /** The installed app, not a browser. */
  readonly isDevice = simulatedDevice
    ? simulatedDevice !== 'browser'
    : (this.native?.isNativePlatform?.() ?? false);

  readonly isAndroid = this.runsOn('android', /android/i.test(navigator.userAgent));
  readonly isIos = this.runsOn(
    'ios',
    /iphone|ipad|ipod/i.test(navigator.userAgent) ||
      // Tablets call themselves a Macintosh, which has no touch screen.
      (/macintosh/i.test(navigator.userAgent) && navigator.maxTouchPoints > 1),
  );
  /** A phone or tablet, with the installed app or with its browser. */
  readonly isMobile = this.isAndroid || this.isIos;
  /** Another page frames the app. It can lay something harmless over a button, and so steal the tap. */
  readonly isFramed = window.top !== window.self;

  private runsOn(platform: 'android' | 'ios', looksLikeIt: boolean): boolean {
    return this.isDevice ? (simulatedDevice ?? this.native?.getPlatform?.()) === platform : looksLikeIt;
  }
}
