import { deepEqual } from '@/core/utils/deepEqual'

/** Returns the fields whose values differ from at least one of the given versions. */
export const pickDifferentFields = <Fields extends object>(
  fields: Fields,
  otherVersions: readonly Partial<Fields>[],
) =>
  Object.fromEntries(
    Object.entries(fields).filter(([name, value]) =>
      otherVersions.some(
        (version) => name in version && !deepEqual(version[name as keyof Fields], value),
      ),
    ),
  ) as Partial<Fields>
