/*
 * Fills a log cell with both teams and their total power, and publishes the show when its replay
 * button is clicked. TownGvgBattleStatusLayer answers that message by requesting the battle.
 */
using Korvane.Town.Battle;

namespace Pellox.Town.Live.Gvg;

/// <summary>The two teams of a show in the log, and the way to its replay.</summary>
public sealed class BattleStatusVersusLogCell : VersusLogCell
{
    public List<TeamAvatarThumbnail> attackAvatarThumbnails = [];
    public Text attackTotalPowerText = null!;
    public List<TeamAvatarThumbnail> defenseAvatarThumbnails = [];
    public Text defenseTotalPowerText = null!;
    public CommonPushButton replayButton = null!;

    /// <summary>
    /// Read at the moment of the click, so a cell that is set up again offers its latest show.
    /// Setup must have run before a click.
    /// </summary>
    GvgBattleLogInfo? shown;

    public override void Setup(GvgBattleLogInfo logInfo)
    {
        shown = logInfo;
        attackAvatarThumbnails.Deal(logInfo.AttackerTeam.Units, (thumbnail, unit) => thumbnail.Setup(unit));
        defenseAvatarThumbnails.Deal(logInfo.DefenderTeam.Units, (thumbnail, unit) => thumbnail.Setup(unit));
        attackTotalPowerText.Set(logInfo.AttackerTeam.TotalBattlePoint);
        defenseTotalPowerText.Set(logInfo.DefenderTeam.TotalBattlePoint);
    }

    protected override void OnCreated() =>
        replayButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickVersusLogMessage(shown!)));
}
