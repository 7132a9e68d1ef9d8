/*
 * Chooses the localized opening, success and failure texts of a battle by its game mode, for the
 * states to put at the two ends of the log.
 */
namespace Korvane.Town.Battle;

/// <summary>How the log announces and ends a battle of one mode.</summary>
public sealed record GameModeBattleMessage(string StartMessage, string SuccessMessage, string FailedMessage)
{
    /// <summary>
    /// A mode without a case is reported and, if the report returns null, gets three empty texts,
    /// so callers need no null check. In multi_pvp both outcomes share one text.
    /// </summary>
    public static GameModeBattleMessage Of(GameMode mode) => mode switch
    {
        GameMode.stage or GameMode.raid => Read("BattleLog-ProduceStart", "BattleLog-ProduceSuccess", "BattleLog-ProduceFailed"),
        GameMode.boss => Read("BattleLog-BossStart", "BattleLog-BossSuccess", "BattleLog-BossFailed"),
        GameMode.pvp_attack or GameMode.pvp_defense or GameMode.gvg or GameMode.pvp_ex_attack or GameMode.pvp_ex_defense =>
            Read("BattleLog-PvpStart", "BattleLog-PvpSuccess", "BattleLog-PvpFailed"),
        GameMode.lesson => Read("BattleLog-LessonStart", "BattleLog-LessonSuccess", "BattleLog-LessonFailed"),
        GameMode.multi_pvp => Read("BattleLog-PvpStart", "BattleLog-MultiPvpFinish", "BattleLog-MultiPvpFinish"),
        _ => DataFault.Report<GameModeBattleMessage>($"GameModeBattleLogは{mode}には対応していません。") ?? new("", "", ""),
    };

    /// <summary>
    /// Looks the texts up on each call; nothing is cached here.
    /// </summary>
    static GameModeBattleMessage Read(string start, string success, string failed) =>
        new(LocalizationText.Get(start), LocalizationText.Get(success), LocalizationText.Get(failed));
}
