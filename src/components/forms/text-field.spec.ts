import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { FormControl } from '@angular/forms';
import { TextField } from './text-field';

describe('TextField', () => {
  it.each([
    ['email', 'ada@example.com ', 'ada@example.com'],
    ['text', ' 4711\t', '4711'],
    ['text', 'L AB 123', 'L AB 123'],
    ['text', ' ', ''],
    ['password', ' secret ', ' secret '],
  ] as const)('takes what can be seen of "%s" text: "%s"', async (type, typed, value) => {
    TestBed.configureTestingModule({ providers: [provideHttpClient()] });
    const control = new FormControl('', { nonNullable: true });
    const fixture = TestBed.createComponent(TextField);
    fixture.componentRef.setInput('control', control);
    fixture.componentRef.setInput('type', type);
    await fixture.whenStable();
    const input = (fixture.nativeElement as HTMLElement).querySelector('input')!;
    input.value = typed;
    input.dispatchEvent(new Event('input', { bubbles: true }));
    expect(control.value).toBe(value);
  });
});
