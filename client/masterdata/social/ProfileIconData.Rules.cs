/*
 * Reaches the character of an icon through its sub unit.
 */
namespace MasterData;

public sealed partial class ProfileIconData
{
    /// <summary>
    /// Null when the sub unit is missing; that null is not kept, so the search repeats.
    /// </summary>
    public CharacterData? CharacterData => field ??= Tables.SubUnit.FirstOrDefaultWithErrorLog(SubUnitId)?.Character;
}
