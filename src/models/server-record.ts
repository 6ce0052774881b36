/** The base of models that take their fields from a record of the server. */
export abstract class ServerRecord<Row, Id = string> {
  readonly id: Id;
  protected readonly row: Row;

  constructor(id: Id, row: Row) {
    this.id = id;
    this.row = row;
  }
}
