export class Array_Util {
  /** The values in order, without the names that a numeric enumeration also maps back. */
  static EnumToArray<V extends string | number>(enumeration: Readonly<Record<string, V>>): V[] {
    return Object.keys(enumeration)
      .filter((key) => Number.isNaN(Number(key)))
      .map((key) => enumeration[key]);
  }

  static Get_Count_Of_Arr<V>(list: readonly V[] = [], value?: V): number {
    return list.filter((one) => one === value).length;
  }
}
