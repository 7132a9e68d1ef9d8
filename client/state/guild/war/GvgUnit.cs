using Korvane.Network.Protobufs;

namespace Pellox.Network.Models;

/// <summary>A unit of a team that fights on a site, or waits to.</summary>
public sealed class GvgUnit(GvgBattleUnit unit) : GvgUnitBase
{
    /// <summary>One that waits comes without health and skill points, and is shown with full gauges.</summary>
    public GvgUnit(GvgSiteInfoStackDeckUnit waiting) : this(new GvgBattleUnit
    {
        AvatarId = waiting.AvatarId, TotalBattlePoint = waiting.TotalBattlePoint,
        BeforeIsAlive = true, Hp = 1, MaxHp = 1, Sp = 1, MaxSp = 1,
    })
    { }

    public override bool IsAlive => unit.Hp > 0;
    public override int AvatarId => unit.AvatarId;
    public override int TotalBattlePoint => unit.TotalBattlePoint;
    public bool BeforeIsAlive => unit.BeforeIsAlive;
    public long Hp => unit.Hp;
    public long MaxHp => unit.MaxHp;
    public int Sp => unit.Sp;
    public int MaxSp => unit.MaxSp;

    public static GvgUnit[] From(IEnumerable<GvgBattleUnit> units) => [.. units.Select(unit => new GvgUnit(unit))];
}
