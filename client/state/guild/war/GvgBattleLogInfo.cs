/*
 * Describes one fight in a site's list: its result and both teams. It is built either from the
 * fetched list, where totals come ready-made and names are passed in, or from a live attack
 * notice, where the totals are summed here. The result questions below serve the list and also
 * GvgBattleInfo, which uses them to decide who leaves a queue.
 */
using Korvane.Network.Protobufs;
using static MasterData.GvgBattleResultType;

namespace Pellox.Network.Models;

/// <summary>One entry of a site's list of fights.</summary>
public sealed class GvgBattleLogInfo
{
    public GvgBattleLogInfo(GvgSiteInfoBattleLog log, string attackerPlayerName, string defenderPlayerName)
    {
        (LogId, ResultType) = (log.BattleLogId, (GvgBattleResultType)log.BattleResultType);
        AttackerTeam = new(attackerPlayerName, log.AttackerTotalBattlePoint, log.AttackerConsecutiveWins, Units(log.AttackUnits));
        DefenderTeam = new(defenderPlayerName, log.DefenderTotalBattlePoint, log.DefenderConsecutiveWins, Units(log.DefenseUnits));

        static GvgBattleLogUnit[] Units(IEnumerable<GvgSiteInfoBattleLogUnit> units) =>
            [.. units.Select(unit => new GvgBattleLogUnit(unit.IsAlive, unit.AvatarId))];
    }

    /// <summary>
    /// The id is kept only for an attentional attack; for others it is empty, which makes
    /// IsBattleDetail false.
    /// </summary>
    public GvgBattleLogInfo(GvgNoticeAttack attack)
    {
        (LogId, ResultType) = (attack.IsAttentional ? attack.LogId : "", (GvgBattleResultType)attack.BattleResultType);
        AttackerTeam = Team(attack.AttackerPlayerName, attack.AttackerConsecutiveWins, attack.AttackUnits);
        DefenderTeam = Team(attack.DefenderPlayerName, attack.DefenderConsecutiveWins, attack.DefenseUnits);

        // Takes BeforeIsAlive and not the health left, so a unit that fell in this very fight is
        // not shown as fallen because of it.
        static GvgBattleLogTeam Team(string name, int wins, IList<GvgBattleUnit> units) => new(
            name, units.Sum(unit => unit.TotalBattlePoint), wins,
            [.. units.Select(unit => new GvgBattleLogUnit(unit.BeforeIsAlive, unit.AvatarId))]);
    }

    public string LogId { get; }
    public GvgBattleResultType ResultType { get; }
    public GvgBattleLogTeam AttackerTeam { get; }
    public GvgBattleLogTeam DefenderTeam { get; }

    /// <summary>It can be replayed.</summary>
    public bool IsBattleDetail => LogId != "";

    /// <summary>
    /// The two ongoing results are left out, as neither side has won yet.
    /// </summary>
    public bool IsDecided => ResultType is defender_win or attacker_win or attacker_win_secured_counterattack or attacker_win_secured_fixed;

    /// <summary>
    /// An ongoing attack counts as true and an ongoing defense as false, so ask IsDecided as well
    /// where the fight must be over.
    /// </summary>
    public bool IsAttackerWin() => ResultType switch
    {
        attacker_win or attacker_win_secured_counterattack or attacker_win_secured_fixed or ongoing_attack => true,
        defender_win or ongoing_defense => false,
        _ => DataFault.Report<bool>($"{ResultType}のタイプは対応してません"),
    };
}

public sealed record GvgBattleLogTeam(string PlayerName, int TotalBattlePoint, int ConsecutiveWins, GvgBattleLogUnit[] Units);

public sealed class GvgBattleLogUnit(bool isAlive, int avatarId) : GvgUnitBase
{
    public override bool IsAlive => isAlive;
    public override int AvatarId => avatarId;
    /// <summary>
    /// The units carry no points of their own here, so summing them gives 0; the total is in
    /// GvgBattleLogTeam.
    /// </summary>
    public override int TotalBattlePoint => 0;
}
