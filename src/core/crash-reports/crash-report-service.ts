import { inject, Injectable } from '@angular/core';
import { ClientResource } from '../editions/client-resource';
import { ConsentStore } from '../session/consent-store';
import type { Reporter } from './reporter';

/** Reports crashes while the edition wants it and the user allows it. */
@Injectable({ providedIn: 'root' })
export class CrashReportService {
  private readonly clientResource = inject(ClientResource);
  private readonly consentStore = inject(ConsentStore);
  private reporter: Reporter | undefined;

  get reporterIsActive(): boolean {
    return !!this.reporter;
  }

  /** Starts or stops the reports as edition and consent have it now. */
  async updateSentryStatus(): Promise<void> {
    if (!this.mayReport()) return this.uninstallReporter();
    const { createReporter } = await import('./reporter');
    // The user may have thought better of it meanwhile.
    const sentry = this.clientResource.activeClient?.sentry;
    if (this.reporter || !sentry || !this.mayReport()) return;
    this.reporter = createReporter(sentry);
    console.log('Sentry is enabled');
  }

  report(error: unknown): void {
    this.reporter?.report(error);
  }

  private uninstallReporter(): void {
    if (!this.reporter) return;
    this.reporter.close();
    this.reporter = undefined;
    console.log('Sentry is disabled');
  }

  private mayReport(): boolean {
    const { sentryIsActive, sentryDsn } = this.clientResource.activeClient?.sentry ?? {};
    const isAllowed =
      !this.clientResource.getDataPrivacyEnabledStatus() || this.consentStore.hasSentryConsent() === true;
    return !!sentryIsActive && !!sentryDsn && isAllowed;
  }
}
