/*
 * Shows the damage that a skip would repeat and hands back whether the player agreed. GuildRaidTop
 * opens it, and TownGuildRaidLayer starts the skip when the returned answer has IsOk set.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>Asks before the last turn is repeated. Its check box counts however the sheet is closed.</summary>
public sealed class TownGuildRaidBattleSkipLayer : ViewLayer<GuildRaidBattleSkipProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text previousDamageText = null!;
    public CommonPushButton disableWeeklyCheckButton = null!;

    protected override void InitializeOnce()
    {
        var answer = new PopGuildRaidBattleSkipProperties();
        // The same test as AsksForSpares in GuildRaidTop, so the spare state shows exactly when
        // that question is still wanted.
        Node.SetState("spare", Properties.IsSpare && !GuildRaidPrefs.IsSkipWeeklyCountCheckDialog);
        previousDamageText.Set(Properties.PreviousDamage);
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            // Set before closing, since the answer goes back when the dialog closes.
            answer.IsOk = true;
            dialog.Close();
        });
        dialog.OnClosed.AddListener(() =>
        {
            if (disableWeeklyCheckButton.IsOn)
                GuildRaidPrefs.ScheduleIdForDisableShowSkipDialog = Properties.ScheduleId;
        });
        this.OpenUntilClosed(dialog, answer);
    }
}
