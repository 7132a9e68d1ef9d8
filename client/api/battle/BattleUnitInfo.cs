/*
 * Gives battle code typed access to a raw unit: its ids, awakening, owner test and master data
 * row. The row's table is chosen by unit type and, for NPCs, by game mode.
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
    /// With the world included, player abc of world 7 matches only the owner abc#7; without it,
    /// only abc.
    /// </summary>
    public bool IsSameUser(string playerId, int worldId, bool isOwnerIdIncludeWorldId) =>
        owner_id == (isOwnerIdIncludeWorldId ? $"{playerId}#{worldId}" : playerId);

    /// <summary>The row that names and draws it.</summary>
    public IBattleUnit? BattleUnitIn(GameMode mode)
    {
        var tables = MasterDataManager.Current;
        // The order of the arms matters: sub units are found by avatar id in any mode and other
        // non-NPC types are reported, so the mode arms see only NPCs, found by unit id.
        return ((BattleUnitType)unit_type, mode) switch
        {
            (BattleUnitType.sub_unit, _) => tables.SubUnitAvatar.FirstOrDefaultWithErrorLog(avatar_id),
            (not BattleUnitType.npc_unit, _) => DataFault.Report<IBattleUnit>($"A unit of type {unit_type} cannot be shown."),
            (_, GameMode.stage or GameMode.boss or GameMode.lesson) => tables.ProduceNpc.FirstOrDefaultWithErrorLog(unit_id),
            (_, GameMode.raid) => tables.RaidNpc.FirstOrDefaultWithErrorLog(unit_id),
            (_, GameMode.multi_pvp) => tables.MultiPvpNpc.FirstOrDefaultWithErrorLog(unit_id),
            _ => DataFault.Report<IBattleUnit>($"{mode}のNPCは対応していません"),
        };
    }
}
