/*
 * Lets the player feed the tree named in Properties and step to its neighbours. A click in the
 * item grid arrives as a FlowerStandGrowMessage and passes the checks in GrowFlowerStand; coins
 * need a confirmation dialog before RequestEnhance sends. The answer either redraws everything
 * through UpdateUI or runs the level-up sequence.
 */
using Korvane.Common;

namespace Korvane.Town.FlowerStand;

/// <summary>Feeds one tree at a time, and shows what it brings now and next.</summary>
public sealed class TownFlowerStandGrowLayer : ViewLayer<TownFlowerStandGrowProperties>
{
    public FlowerStandCell thumbnail = null!;
    public InfiniteGridScroll growItemsGridScroll = null!;
    public FlowerStandEffectList currentEffects = null!;
    public FlowerStandEffectList nextEffects = null!;
    public FlowerStandGrowResetTimer growResetTimer = null!;
    public List<Particles> levelUpParticles = [];

    FlowerStandEnhanceItemData[] enhanceItemList = [];
    /// <summary>
    /// Remembers the item across the confirmation dialog, whose result only says whether it was
    /// accepted.
    /// </summary>
    int selectedEnhanceItemId;

    static GuildFlowerStandEntity Entity => EntityRepository.Get<GuildFlowerStandEntity>();

    /// <summary>
    /// An unknown id yields an empty tree, so that callers need no null check.
    /// </summary>
    FlowerStandEntity Stand => Entity.GetFlowerStand(Properties.FlowerStandId) ?? new();

    public void Step(int by)
    {
        var ids = Entity.GetIds();
        // Wraps round at both ends. With ids 1, 2, 3 and tree 1 on show, a step of -1 gives (0 - 1
        // + 3) % 3 = 2, which is tree 3. Adding the length keeps the index from going negative for
        // steps down to minus the length.
        Properties.FlowerStandId = ids[(Array.IndexOf(ids, Properties.FlowerStandId) + by + ids.Length) % ids.Length];
        UpdateUI(isEnhance: false);
    }

    public void OpenEffects() => ViewDirector.Push("TownFlowerStandOpenEffectListDialog");

    public void Close() => CloseView();

    protected override void InitializeOnce()
    {
        growItemsGridScroll.Fill<FlowerStandGrowItemCell>(cell =>
            cell.Setup(enhanceItemList[cell.Index], Stand.is_locked, Entity.CanEnhance));
        TownBroker.Current.Subscribe<FlowerStandGrowMessage>(message => GrowFlowerStand(message.EnhanceItem)).AddTo(this);
        // A changed purse can change what is affordable, so the cells are set up again.
        Purse.Changes.Subscribe(_ => growItemsGridScroll.Refresh()).AddTo(this);
    }

    protected override void OnLayerAppear()
    {
        Broker.Default.Publish(new ActiveWalletBar(IsActive: true, [new(ItemType.money), new(ItemType.hime)]));
        UpdateUI(isEnhance: false);
    }

    protected override void OnLayerDisappear() => Broker.Default.Publish(new ActiveWalletBar(IsActive: false));

    protected override void OnFinishResumeAnimationFrom(string? viewName, Properties? properties)
    {
        if (properties is PopCommonCoinConfirmDialogProperties { IsOk: true })
            RequestEnhance();
    }

    void UpdateUI(bool isEnhance)
    {
        var (id, level) = (Properties.FlowerStandId, Stand.Level);
        growResetTimer.Setup(Entity);
        thumbnail.Setup(id, isEnhance);
        enhanceItemList = MasterDataManager.Current.FlowerStandEnhanceItem.AllWith(row => row.FlowerStandId, id);
        growItemsGridScroll.Setup(enhanceItemList.Length);
        currentEffects.Setup(UnlockEffects.Of(id, 1, level));
        // Looks one level ahead only. Where the master data has no such level, the list shows its
        // empty message.
        nextEffects.Setup(UnlockEffects.Of(id, level + 1, level + 1));
    }

    void GrowFlowerStand(FlowerStandEnhanceItemData item)
    {
        selectedEnhanceItemId = item.Id;
        // A locked tree and used-up feedings are reported before any question of cost. Coins then
        // go through CanAfford and the dialog, other items through a plain comparison with what is
        // held.
        var isCoin = item.ItemType.IsOshiOrHime();
        if (Stand.is_locked)
            this.ShowLocalizedToast("TownFlowerStandGrowLayer-06");
        else if (!Entity.CanEnhance)
            this.ShowLocalizedToast("TownFlowerStandGrowLayer-07");
        else if (isCoin)
            ConfirmCoins(item);
        else if (item.ItemType.ToPossession(item.ItemId) < item.ItemQuantity)
            this.ShowLocalizedToast("TownFlowerStandGrowLayer-05");
        else
            RequestEnhance();
    }

    void ConfirmCoins(FlowerStandEnhanceItemData item)
    {
        if (!this.CanAfford(item.ItemType, item.ItemQuantity))
            return;
        ViewDirector.Push("CommonCoinConfirmDialog", new CommonCoinConfirmDialogProperties
        {
            ConfirmMessage = LocalizationText.Format("TownFlowerStandGrowLayer-ConfirmMessage", item.ItemQuantity),
            Quantity = item.ItemQuantity,
        });
    }

    void RequestEnhance() => this.Send(
        new FlowerStandEnhanceRequest { enhance_item_id = selectedEnhanceItemId, flower_stand_id = Properties.FlowerStandId }, _ =>
        {
            levelUpParticles.ForEach(particles => particles.Play());
            // UpdateUI is left out on a level-up, so that the gauge can fill to its end before the
            // new level's figures replace it.
            if (Entity.IsLevelUp)
                StartRoutine(LevelUp());
            else
                UpdateUI(isEnhance: true);
        });

    IEnumerator LevelUp()
    {
        growItemsGridScroll.Refresh();
        using (this.BlockTaps())
        {
            // Fills the gauge, then waits until the item toasts are gone, so that the level-up
            // view does not cover them. Taps are blocked until both are done.
            yield return thumbnail.RunGauge(1);
            yield return Wait.While(this.IsShowingItemToast);
        }
        ViewDirector.Push("TownFlowerStandLevelUp");
    }
}
