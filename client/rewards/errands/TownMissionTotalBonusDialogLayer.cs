/*
 * Lists the contents of a prize, one cell per reward, in a dialog that is only looked at. Open
 * pushes the view with its properties; on initialization these choose the comment and the source
 * of the rewards, and the cells are filled before the dialog opens.
 */
namespace Korvane.Town.Mission;

/// <summary>What a prize holds: of an errand, of a step of the Tour Book, or of a day of the shop's bonus.</summary>
public sealed class TownMissionTotalBonusDialogLayer : ViewLayer<TownMissionTotalBonusDialogProperties>
{
    public const string ViewName = "TownMissionTotalBonusDialog";

    public CommonUniqueDialog dialog = null!;
    public Text commentText = null!;
    [Prototype] public CommonItemListCell thumbnails = null!;

    /// <summary>
    /// Only one source is read, and the order of the tests matters: with both flags set, the daily
    /// charge bonus wins. With neither, Rewards is used and the comment text stays as it was laid
    /// out.
    /// </summary>
    IEnumerable<CommonItemListContent> Contents =>
        Properties.IsDailyChargeBonus ? Properties.DailyChargeBonusRewards.Select(item => item.ToCommonItemListContent())
        : Properties.IsMissionPass ? Properties.MissionPassRewards.Select(row => Content(row.ItemType, row.ItemId, row.ItemQuantity))
        : Properties.Rewards.Select(row => Content(row.ItemType, row.ItemId, row.Quantity));

    public static void Open(TownMissionTotalBonusDialogProperties prize) => ViewDirector.Push(ViewName, prize);

    protected override void InitializeOnce()
    {
        if (Properties.IsDailyChargeBonus)
            commentText.SetLocalizationKey("TownMissionTotalBonusDialogLayer-01");
        else if (Properties.IsMissionPass)
            commentText.SetLocalizationKey("TownMissionTotalBonusDialogLayer-02-MissionPass");
        // Set in all three cases, so the state is off unless the caller asked for premium.
        Node.SetState("premium", Properties.IsMissionPassPremium);
        var cells = new ComponentPool(thumbnails);
        foreach (var content in Contents)
            cells.Get<CommonItemListCell>().Setup(content);
        this.OpenUntilClosed(dialog);
    }

    static CommonItemListContent Content(ItemType type, int id, long quantity) => new(type, id, quantity);
}
