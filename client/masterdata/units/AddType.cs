/*
 * Says how an amount is applied. AddTypeExtensions builds localization keys from the member names,
 * so renaming one changes its key.
 */
namespace MasterData;

public enum AddType
{
    ratio = 1,
    by_level = 2,
    add = 3,
}
