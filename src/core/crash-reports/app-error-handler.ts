import { ErrorHandler, inject, Injectable, Injector } from '@angular/core';
import { CrashReportService } from './crash-report-service';

/** Writes uncaught errors to the console and, where that is allowed, reports them. */
@Injectable()
export class AppErrorHandler extends ErrorHandler {
  private readonly injector = inject(Injector);

  override handleError(error: unknown): void {
    super.handleError(error);
    try {
      // Looked up only now: this handler is made before the app knows its edition.
      this.injector.get(CrashReportService).report(error);
    } catch (failure) {
      console.error(failure);
    }
  }
}
