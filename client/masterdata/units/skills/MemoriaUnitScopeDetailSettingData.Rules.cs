/*
 * Decides whether a unit meets one condition of a memoria skill's scope. The identification type
 * says what Value means: a character, a unit type, a rarity, or a group whose member rows the two
 * array properties look up.
 */
namespace MasterData;

public sealed partial class MemoriaUnitScopeDetailSettingData
{
    /// <summary>
    /// Looked up at the first access and then kept. For other types it stays empty, so that Value
    /// is not taken for a character group id.
    /// </summary>
    public CharacterGroupMemberData[] CharacterGroupMembers =>
        field ??= AvatarIdentificationType == MemoriaAvatarIdentificationType.character_group
            ? Tables.CharacterGroupMember.AllWith(row => row.GroupId, Value)
            : [];

    /// <summary>
    /// Matched against the unit's avatar_id, whereas the rarity case reads unit.Avatar, where a
    /// missing avatar gives null and so no match.
    /// </summary>
    public AvatarGroupMemberData[] AvatarGroupMembers =>
        field ??= AvatarIdentificationType == MemoriaAvatarIdentificationType.avatar_group
            ? Tables.AvatarGroupMember.AllWith(row => row.GroupId, Value)
            : [];

    /// <summary>A skill for everyone singles nobody out.</summary>
    public bool IsBonus(IPlayerUnit unit) => AvatarIdentificationType switch
    {
        MemoriaAvatarIdentificationType.character => unit.Character.character_id == Value,
        MemoriaAvatarIdentificationType.unit_type => unit.Character.unit_type == Value,
        MemoriaAvatarIdentificationType.rarity_type => (int?)unit.Avatar?.Rarity == Value,
        MemoriaAvatarIdentificationType.character_group => CharacterGroupMembers.Any(row => row.CharacterId == unit.Character.character_id),
        MemoriaAvatarIdentificationType.avatar_group => AvatarGroupMembers.Any(row => row.AvatarId == unit.Character.avatar_id),
        MemoriaAvatarIdentificationType.everyone => false,
        _ => DataFault.Report<bool>($"未実装のMemoriaAvatarIdentificationType({AvatarIdentificationType})"),
    };
}
