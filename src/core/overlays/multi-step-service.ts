import { Injectable } from '@angular/core';

/** A row of slides as a multi-step modal shows it. */
export interface Slides {
  readonly activeIndex: number;
  readonly length: number;
  slideTo(index: number): void;
  lockSwipeToNext(locked: boolean): void;
  lockSwipeToPrev(locked: boolean): void;
  /** With true only the program moves the slides. */
  onlyExternal(locked: boolean): void;
}

/** Lets the steps of a multi-step modal move it on without knowing it. */
@Injectable({ providedIn: 'root' })
export class MultiStepService {
  private slides: Slides | undefined;
  private lockSwipeToNext = false;
  private lockSwipeToPrev = false;
  private data: unknown;

  onMultiStepCreated(
    slides: Slides,
    lockSwipeToNext: boolean,
    lockSwipeToPrev: boolean,
    deactivateSwipe: boolean,
  ) {
    this.slides = slides;
    this.lockSwipeToNext = lockSwipeToNext;
    this.lockSwipeToPrev = lockSwipeToPrev;
    slides.onlyExternal(deactivateSwipe);
  }

  onMultiStepDestroyed(): void {
    this.slides = undefined;
  }

  /** Moves on, past a lock that holds the user's finger back. Data that is given is kept for the next steps. */
  nextSlide(data?: unknown): void {
    this.data = data || this.data;
    this.slides?.lockSwipeToNext(false);
    this.slides?.slideTo(this.slides.activeIndex + 1);
    this.slides?.lockSwipeToNext(this.lockSwipeToNext);
  }

  prevSlide(): void {
    this.slides?.lockSwipeToPrev(false);
    this.slides?.slideTo(this.slides.activeIndex - 1);
    this.slides?.lockSwipeToPrev(this.lockSwipeToPrev);
  }

  setLockSwipeToNext(locked: boolean): void {
    this.lockSwipeToNext = locked;
  }

  setLockSwipeToPrev(locked: boolean): void {
    this.lockSwipeToPrev = locked;
  }

  hasNextSlide(): boolean | undefined {
    return this.slides && this.slides.activeIndex < this.slides.length - 1;
  }

  hasPreviousSlide(): boolean | undefined {
    return this.slides && this.slides.activeIndex > 0;
  }

  getData(): unknown {
    return this.data;
  }
}
