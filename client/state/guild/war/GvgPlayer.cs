/*
 * Turns the protobuf record of a guild war player into a role and a list of units, read once at
 * construction. After that only a unit's site and useable count change, through UpdateEntrySite.
 */
using Korvane.Network.Protobufs;

namespace Pellox.Network.Models;

public sealed class GvgPlayer(GvgPlayerInfo info)
{
    public GuildMemberRoleType PlayerGuildRole { get; } = (GuildMemberRoleType)info.MemberRoleType;
    public GvgPlayerUnit[] UnitInfos { get; } = [.. info.UnitInfos.Select(unit => new GvgPlayerUnit(unit))];
}

public sealed class GvgPlayerUnit(GvgPlayerInfoUnitInfo info) : GvgUnitBase
{
    public override bool IsAlive => true;
    public override int AvatarId { get; } = info.AvatarId;
    public override int TotalBattlePoint { get; } = info.TotalBattlePoint;
    public int Uid { get; } = info.Uid;
    public int EntrySiteId { get; private set; } = info.EntrySiteId;
    public int UseableCount { get; private set; } = info.UseableCount;
    /// <summary>
    /// A site id of 0 means that the unit is placed nowhere.
    /// </summary>
    public bool IsStandingBy => EntrySiteId > 0;

    /// <summary>
    /// Takes both values as given and counts nothing itself.
    /// </summary>
    public void UpdateEntrySite(int entrySiteId, int useableCount) => (EntrySiteId, UseableCount) = (entrySiteId, useableCount);
}
