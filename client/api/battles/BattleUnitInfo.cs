/*
 * Gives typed read access to a battle unit's raw fields and matches its owner against a player.
 */
namespace Korvane.Network.Apis;

public partial class BattleUnitInfo
{
    public int UnitId => unit_id;
    public int AvatarId => avatar_id;
    public long TokenId => token_id;
    public bool IsAwakened => token_id > 0;
    public bool IsLiteAwakened => is_lite_awakened;
    public UnitTalentType TalentType => (UnitTalentType)talent_type;

    /// <summary>
    /// For player "abc" in world 3, the flag decides whether owner_id must equal "abc#3" or just
    /// "abc".
    /// </summary>
    public bool IsSameUser(string playerId, int worldId, bool isOwnerIdIncludeWorldId) =>
        owner_id == (isOwnerIdIncludeWorldId ? $"{playerId}#{worldId}" : playerId);
}
