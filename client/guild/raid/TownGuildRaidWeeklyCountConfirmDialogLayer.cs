/*
 * Asks whether to use a weekly try and hands the answer back to TownGuildRaidLayer, which starts
 * the turn only on Primary.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>Asks before one of the week's spare tries is used.</summary>
public sealed class TownGuildRaidWeeklyCountConfirmDialogLayer : ViewLayer<GuildRaidWeeklyCountConfirmDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text weeklyCountText = null!;
    public CommonPushButton weeklyCountCheckBox = null!;

    /// <summary>
    /// The preference is stored at the click, so it stays changed even if the player then declines.
    /// GuildRaidTop's box reads the same preference and is redrawn on return.
    /// </summary>
    public void OnClickWeeklyCountCheckBox() =>
        weeklyCountCheckBox.SetStateOn(GuildRaidPrefs.IsSkipWeeklyCountCheckDialog = !GuildRaidPrefs.IsSkipWeeklyCountCheckDialog);

    protected override void OnLayerAppearOnce()
    {
        var answer = new PopGuildRaidWeeklyCountConfirmDialogProperties();
        weeklyCountText.Set(Properties.WeeklyCount);
        weeklyCountCheckBox.SetStateOn(GuildRaidPrefs.IsSkipWeeklyCountCheckDialog);
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            // Must be set before Close, which ends the dialog and sends the answer back.
            answer.ClickButtonType = ViewButtonType.Primary;
            dialog.Close();
        });
        this.OpenUntilClosed(dialog, answer);
    }
}
