/*
 * Turns battle logs into lines of text and replay cells. Restart empties the list and writes a
 * whole history; Write adds one show. Both use the two win borders, which remember the next run
 * worth a line for each side, so shows must be written once and in order.
 */
using Korvane.Town.Battle;
using static MasterData.GvgBattleResultType;

namespace Pellox.Town.Live.Gvg;

/// <summary>Writes a site's shows into a log: who won, every tenth win in a row, and who lit the place.</summary>
public sealed class BattleStatusLog : Component
{
    const int WinLogSeparation = 10;

    public DetailLogList lines = null!;
    public Node emptyMessage = null!;

    readonly BattleSetting battleSetting = new();
    int attackerWinBorder = WinLogSeparation, defenderWinBorder = WinLogSeparation;

    public void Restart(IEnumerable<GvgBattleLogInfo> logs)
    {
        // The borders go back with the lines, or a rewritten history would lack its early runs.
        lines.Clear();
        (attackerWinBorder, defenderWinBorder) = (WinLogSeparation, WinLogSeparation);
        foreach (var log in logs)
            Write(log);
    }

    public void Write(GvgBattleLogInfo log)
    {
        emptyMessage.SetActive(false);
        if (!lines.HasAnyLog)
            Push("LiveStart");
        // Names are escaped because the lines are rich text, where a player's name could otherwise
        // act as markup.
        var visitors = (Color: battleSetting.PlayerLogColorString, Name: RichText.Escape(log.AttackerTeam.PlayerName));
        var hosts = (Color: battleSetting.EnemyLogColorString, Name: RichText.Escape(log.DefenderTeam.PlayerName));
        var isAttackerWin = log.IsAttackerWin();
        if (isAttackerWin)
            WriteRun(log.AttackerTeam, visitors.Color, ref attackerWinBorder, ref defenderWinBorder);
        else
            WriteRun(log.DefenderTeam, hosts.Color, ref defenderWinBorder, ref attackerWinBorder);
        if (log is { IsDecided: true, IsBattleDetail: true })
        {
            var (winner, loser) = isAttackerWin ? (visitors, hosts) : (hosts, visitors);
            Push("Win", winner.Color, winner.Name, loser.Color, loser.Name);
            lines.PushLog(new(log));
        }
        if (log.ResultType is attacker_win_secured_counterattack or attacker_win_secured_fixed)
            Push("GetSite", visitors.Color, visitors.Name);
        if (log.ResultType is attacker_win_secured_counterattack)
            Push("ChangeAttack");
    }

    void WriteRun(GvgBattleLogTeam team, string color, ref int border, ref int otherBorder)
    {
        if (team.Units is not [var leader, ..])
            return;
        // A win ends the other side's run, so its next line is due at ten again.
        otherBorder = WinLogSeparation;
        // With the border at 10, the tenth win writes a line with 10 and moves the border to 20;
        // wins 11 to 19 write nothing. The line shows the border, not the wins.
        if (team.ConsecutiveWins < border)
            return;
        Push("Kill", color, RichText.Escape(team.PlayerName), leader.Avatar?.Name, border);
        border += WinLogSeparation;
    }

    void Push(string line, params ReadOnlySpan<object?> arguments) =>
        lines.PushLog(LogCell.Parameter.Of($"TownGvgBattleStatusLayer-BattleLog-{line}", arguments));
}
