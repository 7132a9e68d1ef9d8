/*
 * Picks what pays for a step of one rank and shows how much of it the player has.
 * UpdateSelectedItem makes a new model whose Possession is still 0, so UpdatePossession must
 * follow before CanUseItem or the "short" state means anything. Both get their amounts from the
 * function passed in, not from the player entity.
 */
namespace Korvane.Town.Member.Training;

/// <summary>One rank on the menu, and the item that pays for it. It holds the state "short" while that is too little for a step.</summary>
public sealed class TrainingItemButton : Component
{
    [Main] public TrainingItemRank trainingItemRank;
    public CommonPushButton button = null!;
    public Text nameText = null!;
    public CommonItemIcon thumbnail = null!;
    public Text useValueText = null!;
    public Text possessionText = null!;
    public CommonLock commonLock = null!;

    UnitTrainingData? RankInfo => field ??= MasterDataManager.Current.UnitTraining.FirstOrDefault((int)trainingItemRank)
        ?? DataFault.Report<UnitTrainingData>($"trainingItemRank が正しく設定されていないです。trainingItemRank：{trainingItemRank}");

    /// <summary>
    /// With a quantity of 0 it affords no steps, so CanUseItem is false until a real item is
    /// chosen.
    /// </summary>
    public TrainingItemModel SelectedItem { get; private set; } = new(TrainingItemRank.C, ItemType.money, 0, 0);
    public bool CanUseItem => !button.IsLocked && SelectedItem.MaxExecutableCount > 0;
    public string Name => RankInfo?.Name ?? "";
    public float TargetRate => RankInfo?.TargetRate ?? 0;

    /// <summary>Takes the first item that the player holds any of, or else the rank's price.</summary>
    public void UpdateSelectedItem(int subUnitId, Func<ItemType, int, long> possessionOf)
    {
        if (RankInfo is not { } rank)
            return;
        var player = EntityRepository.Get<PlayerEntity>().Player;
        var payments = rank.Payments(subUnitId, player.rank).ToList();
        // Holding any is enough, even if it doesn't pay for a step: with 1 held of the 3 needed,
        // the item is still chosen and the button is short. The fallback is the last payment, so
        // the list must not be empty.
        var (type, id, quantity) = payments.FirstOrDefault(payment => possessionOf(payment.Type, payment.Id) > 0, payments[^1]);
        SelectedItem = new(trainingItemRank, type, id, quantity);
        button.IsLocked = player.VipLevel < rank.RequiredVipLevel();
        commonLock.Setup(rank.RequiredVipLevel());
        nameText.Set(Name);
        thumbnail.Setup(type, id);
        useValueText.Set(quantity);
    }

    public void UpdatePossession(Func<ItemType, int, long> possessionOf)
    {
        SelectedItem.Possession = possessionOf(SelectedItem.ItemType, SelectedItem.Id);
        possessionText.Set(SelectedItem.Possession);
        Node.SetState("short", SelectedItem.MaxExecutableCount == 0);
    }

    /// <summary>
    /// Meant for a button that can't be used: needing 10 and holding 4 gives 6, but with enough in
    /// hand the number would be zero or less.
    /// </summary>
    public void SayWhatIsMissing()
    {
        var item = SelectedItem;
        if (button.IsLocked)
            this.ShowLocalizationFormatToast("drills.locked", commonLock.Condition);
        else
            this.ShowLocalizationFormatToast("spend.short", item.ItemType.ToName(item.Id), item.UseQuantity - item.Possession);
    }
}
