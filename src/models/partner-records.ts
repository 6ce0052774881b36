/** The value of a location's form as it is sent, field by field in the form's order. */
export type LocationRequest = Readonly<Record<string, unknown>> & {
  readonly latitude: number | string;
  readonly longitude: number | string;
};

export interface StationManufacturer {
  readonly brandName: string;
}

export interface StationModel extends StationManufacturer {
  readonly uuid: string;
  readonly modelName: string;
}

/** A firm that looks after the devices of a location. */
export interface ServicePartner {
  readonly id: string;
  readonly name: string;
}
