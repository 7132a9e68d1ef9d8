/*
 * Builds the opening and closing lines of the log and passes waiting lines to the screen. The
 * start and result methods only append to the context's stock; nothing shows until
 * SetMessageLogsFromStock pushes it, oldest first.
 */
using static Korvane.Town.Battle.BattleUtility;
using Line = Korvane.Town.Battle.LogCell.Parameter;

namespace Korvane.Town.Battle;

// The lines with which the log begins and ends.
public abstract partial class StateBase<TContext>
{
    /// <summary>
    /// Read anew on each access, so it follows the context's current battle result.
    /// </summary>
    protected GameModeBattleMessage GameModeBattleLog => GameModeBattleMessage.Of(Context.BattleResult.GameMode);

    /// <summary>
    /// Clearing after the push keeps a later call from showing the same lines twice.
    /// </summary>
    protected void SetMessageLogsFromStock()
    {
        Context.StockMessageLogs.ForEach(View.PushLog);
        Context.StockMessageLogs.Clear();
    }

    /// <summary>
    /// One line for each opponent, Front before Wings as in Avatars, with the maximum HP rather
    /// than the current one.
    /// </summary>
    protected void SetStartLog() => Context.StockMessageLogs.AddRange([
        new(GameModeBattleLog.StartMessage, LogCell.ParameterType.Message),
        .. Context.Avatars.Where(avatar => !avatar.IsPlayer)
            .Select(enemy => Line.Of("BattleLog-EnemyStatus", enemy.Level, enemy.Name, enemy.UserInfo.max_hp)),
    ]);

    protected void SetResultLog() => Context.StockMessageLogs.AddRange(ResultLines(GameModeBattleLog));

    /// <summary>The lines that end an ordinary show, without stocking them.</summary>
    protected List<Line> GetResultLogCellParameters() => ResultLines(GameModeBattleMessage.Of(GameMode.stage));

    /// <summary>
    /// The money line is there even for zero amounts; empty lists add no lines.
    /// </summary>
    static List<Line> RewardLines(ProduceReward reward) =>
    [
        Line.Of("BattleLog-Money-Exp", NumberSeparator(reward.Money), NumberSeparator(reward.Exp)),
        .. CreateDropEquipmentGroups(reward.drop_equipments)
            .Select(group => Line.Of("BattleLog-Equipment", group.Level, group.Name, NumberSeparator(group.Count))),
        .. reward.Sales.Select(sale => Line.Of(
            "BattleLog-EquipmentAutoSale", ((EquipmentGradeType)sale.grade_type).ToName(), sale.sold_count, NumberSeparator(sale.money))),
        .. reward.drop_items.Select(item => Line.Of("BattleLog-Item", item.ItemType.ToName(item.id), item.Gain)),
    ];

    /// <summary>
    /// Rewards are listed only after a win that has one; otherwise the message stands alone. IsWin
    /// is the player's view: a win of the left side with the player at the right takes
    /// FailedMessage.
    /// </summary>
    List<Line> ResultLines(GameModeBattleMessage messages) =>
    [
        new(Context.IsWin ? messages.SuccessMessage : messages.FailedMessage, LogCell.ParameterType.Message),
        .. Context is { IsWin: true, Reward: { } reward } ? RewardLines(reward) : [],
    ];
}
