/*
 * Shows one tree's picture, level, missing experience and gauge, and opens the view that fits its
 * state. Setup reads the tree from the guild's entity and keeps it in flowerStand, which the
 * opening methods and the lock message use later.
 */
using static Korvane.Town.Guild.GuildUtility;

namespace Korvane.Town.FlowerStand;

/// <summary>One tree with its level. It holds the states locked and full.</summary>
public sealed class FlowerStandCell : Component
{
    public UITextureLoader thumbnail = null!;
    public Text flowerStandNameText = null!;
    public Text levelText = null!;
    public Text sufficientExpText = null!;
    public Text lockMessageText = null!;
    public Gauge expGaugeSlider = null!;
    public float duration = 0.8f;

    FlowerStandEntity flowerStand = new();

    public void Setup(int flowerStandId, bool isEnhanced)
    {
        // An unknown id leaves the cell and flowerStand as they were.
        if (EntityRepository.Get<GuildFlowerStandEntity>().GetFlowerStand(flowerStandId) is not { } stand)
            return;
        flowerStand = stand;
        thumbnail.Show(stand.ThumbnailPath);
        Node.SetState(States.Locked, stand.is_locked);
        Node.SetState("full", stand.IsMaxLevel);
        flowerStandNameText.Value = stand.Name;
        levelText.Format(stand.Level, stand.MaxLevel);
        var expKey = stand.is_locked ? "FlowerStandTopThumbnail-03" : stand.IsMaxLevel ? "FlowerStandTopThumbnail-04" : "tree.to_go";
        sufficientExpText.Value = LocalizationText.Format(expKey, stand.SufficientExp);
        if (stand.is_locked)
            ShowWhatPlantsIt();
        // Locked and full trees get a fixed 0 or 1, so only a tree that is still growing reaches
        // the division.
        var share = stand.is_locked ? 0 : stand.IsMaxLevel ? 1 : stand.CurrentExp / stand.DifferenceExp;
        // A tween that still runs would go on overwriting the value set below.
        Tweens.Kill(expGaugeSlider);
        if (isEnhanced)
            RunGauge(share);
        else
            expGaugeSlider.Value = share;
    }

    public Tweener RunGauge(float share) =>
        Tweens.To(expGaugeSlider, () => expGaugeSlider.Value, value => expGaugeSlider.Value = value, share, duration);

    public void Open()
    {
        if (flowerStand.is_locked)
            OpenDetail();
        else
            OpenView("TownFlowerStandGrow", new TownFlowerStandGrowProperties { FlowerStandId = flowerStand.flower_stand_id });
    }

    public void OpenDetail() => OpenView(
        "TownFlowerStandDetailDialog",
        new TownFlowerStandDetailDialogProperties { Id = flowerStand.flower_stand_id, Level = flowerStand.Level });

    void ShowWhatPlantsIt()
    {
        var tables = MasterDataManager.Current;
        // The effect's Value names the tree it unlocks, its own columns the condition. A row with
        // FlowerStandId 2, Level 5 and Value 3 means that tree 3 waits for tree 2 to reach level
        // 5.
        var planting = tables.FlowerStandUnlockEffect.FirstOrDefault(effect =>
            effect.UnlockEffectType == FlowerStandUnlockEffectType.unlock_flower_stand && effect.Value == flowerStand.flower_stand_id);
        if (planting is not null)
            lockMessageText.Format(tables.FlowerStand.FirstOrDefaultWithErrorLog(planting.FlowerStandId)?.Name, planting.Level);
    }
}
