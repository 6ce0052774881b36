/** The base of models that are told field by field from a record of the server. */
export abstract class ServerRecord<Row, Id = string> {
  readonly id: Id;
  protected readonly row: Row;

  constructor(id: Id, row: Row) {
    this.id = id;
    this.row = row;
  }
}
