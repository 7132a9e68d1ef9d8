/*
 * Opens a dialog with the monthly rewards that belong to one received count, looked up in this
 * month's data by Properties.ReceivedCount.
 */
namespace Korvane.Town.LoginBonus;

/// <summary>The prize for having been here on so many days of the month.</summary>
public sealed class TownLoginBonusRewardConfirmDialogLayer : ViewLayer<LoginBonusRewardConfirmProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text commentText = null!;
    [Prototype] public LoginBonusRewardThumbnail templateCell = null!;

    protected override void InitializeOnce()
    {
        // Without data for this month the list is empty, and the dialog opens with its text but no
        // rewards.
        var prizes = LoginBonusMonthlyLoginBonus.FindThisMonth()?.ReceivedCountRewards ?? [];
        commentText.Format(Properties.ReceivedCount);
        new ComponentPool(templateCell).Show(prizes.AllWith(row => row.ReceivedCount, Properties.ReceivedCount), isSkipAnimation: true);
        this.OpenUntilClosed(dialog);
    }
}
