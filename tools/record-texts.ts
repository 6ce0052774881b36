/*
 * Collects the texts in an edition's record by walking its values alongside the TypeScript
 * interfaces that describe them. Types are gone at run time, so the interfaces are parsed from the
 * model sources on import, and `textsIn` asks `fieldsOf` for the declared type at each level.
 */
import { globSync, readFileSync } from 'node:fs';
import ts from 'typescript';
import type { EditionFields } from '../src/environments/edition-record.ts';

const interfaces = new Map(
  globSync('src/models/*.ts')
    .map((file) => ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest, true))
    .flatMap(({ statements }) => statements.filter(ts.isInterfaceDeclaration))
    .map((type) => [type.name.text, type]),
);

/** What an edition's record says: its fields of the type `SourceText`. */
export const textsOf = (record: EditionFields) => textsIn(record, interfaces.get('ClientEdition')!);

function textsIn(value: unknown, type: ts.Node): string[] {
  // Empty texts are left out, as are strings whose declared type doesn't mention `SourceText`.
  if (typeof value === 'string') return value && /\bSourceText\b/.test(type.getText()) ? [value] : [];
  // The parts of a list have the type of the whole.
  return Object.entries(value ?? {}).flatMap(([name, part]) =>
    textsIn(part, fieldsOf(type).find((field) => field.name.getText() === name)?.type ?? type),
  );
}

function fieldsOf(type: ts.Node): ts.PropertySignature[] {
  // Stops at the first field on each path, so that fields of nested objects don't mix with those
  // of the outer one.
  if (ts.isPropertySignature(type)) return [type];
  const named = ts.isTypeReferenceNode(type) && interfaces.get(type.typeName.getText());
  const fields: ts.PropertySignature[] = [];
  ts.forEachChild(named || type, (part) => void fields.push(...fieldsOf(part)));
  return fields;
}
