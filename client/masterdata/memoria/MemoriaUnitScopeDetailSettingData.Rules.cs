/*
 * Resolves Value into group members, where AvatarIdentificationType says which kind of group it
 * names. The property of the other kind gives an empty array, so Value is never looked up in the
 * wrong table.
 */
namespace MasterData;

public sealed partial class MemoriaUnitScopeDetailSettingData
{
    public CharacterGroupMemberData[] CharacterGroupMembers =>
        field ??= AvatarIdentificationType == MemoriaAvatarIdentificationType.character_group
            ? Tables.CharacterGroupMember.AllWith(row => row.GroupId, Value)
            : [];

    public AvatarGroupMemberData[] AvatarGroupMembers =>
        field ??= AvatarIdentificationType == MemoriaAvatarIdentificationType.avatar_group
            ? Tables.AvatarGroupMember.AllWith(row => row.GroupId, Value)
            : [];
}
