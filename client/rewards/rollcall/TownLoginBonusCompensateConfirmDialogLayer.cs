/*
 * Asks about using a slip for a missed day and hands the choice back as the dialog's result.
 * InitializeOnce makes one answer object and gives it to OpenUntilClosed, and the button handler
 * changes that same object later, so both have to keep sharing it.
 */
namespace Korvane.Town.LoginBonus;

/// <summary>Asks whether a Late Slip is to be handed in for a missed day. The screen below sends it.</summary>
public sealed class TownLoginBonusCompensateConfirmDialogLayer : ViewLayer<LoginBonusCompensateConfirmProperties>
{
    public CommonUniqueDialog dialog = null!;
    public LoginBonusCompensatedCount compensatedCount = null!;
    public Text questionText = null!;
    public CommonItemTypeThumbnail itemThumbnail = null!;
    public Text itemNameText = null!;
    public Text itemDescriptionText = null!;

    protected override void InitializeOnce()
    {
        var answer = new PopLoginBonusCompensateConfirmProperties { LoginBonusType = Properties.LoginBonusType };
        compensatedCount.Setup(RollCallExtensions.Bonuses.GetMonthlyLoginBonus(Properties.LoginBonusType));
        if (MasterDataManager.Current.MonthlyLoginBonusDailyReward.FirstOrDefaultWithErrorLog(Properties.RewardId) is { } reward)
        {
            answer.TargetDay = reward.Day;
            questionText.Format(reward.Day);
            itemThumbnail.ShowRollCallReward(reward);
            (itemNameText.Value, itemDescriptionText.Value) =
                (reward.ItemType.ToName(reward.ItemId), reward.ItemType.ToDescription(reward.ItemId));
        }
        // Has to follow the Setup of compensatedCount, which sets HasRemaining. It changes the
        // button's colour, while the handler below still covers a click without slips.
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, compensatedCount.HasRemaining);
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            // With a slip left the answer becomes true and the dialog closes. Without one it is
            // false, and the dialog stays open under a toast.
            answer.IsSelectCompensate = compensatedCount.HasRemaining;
            if (answer.IsSelectCompensate)
                dialog.Close();
            else
                this.ShowLocalizedToast("rollcall.slip.none");
        });
        this.OpenUntilClosed(dialog, answer);
    }
}
