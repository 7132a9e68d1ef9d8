/*
 * Lets the player choose the currency for the next Earn level and hands that choice back through
 * the answer when the dialog closes. The first appearance looks up the next level and wires the
 * buttons; each appearance then prices them and publishes the wallet bar. Nothing is paid here: a
 * click only fills in the answer.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Member;

/// <summary>Asks with which currency to pay for the next Busking Level. The hub sends it.</summary>
public sealed class TownMemberEarnLevelUpDialogLayer : ViewLayer<TownMemberEarnLevelUpDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text confirmText = null!;
    public Text beforeLevelText = null!;
    public Text afterLevelText = null!;
    public List<ItemButton> itemButtons = [];

    readonly PopTownMemberEarnLevelUpDialogProperties answer = new();
    EarnLevelData? nextEarnLevel;

    protected override void OnLayerAppearOnce()
    {
        var level = EntityRepository.Get<PlayerProduceEarnEntity>().GetSubUnit(Properties.PlayerSubUnitId)?.EarnLevel;
        nextEarnLevel = level?.NextEarnLevel;
        // Covers both a missing Earn level and one with nothing after it; the layer closes before
        // a listener is attached.
        if (nextEarnLevel is null)
        {
            Log.Error("次のEarnレベルが見つかりません");
            CloseViewWhenOnTop();
            return;
        }
        confirmText.Format(nextEarnLevel.OshiCost, nextEarnLevel.ExportHimeCost);
        beforeLevelText.Set(level!.LevelToString);
        afterLevelText.Set(nextEarnLevel.LevelToString);
        itemButtons.ForEach(entry => entry.button.OnClickUp.AddListener(() => Decide(entry.itemType)));
        dialog.OnClosed.AddListener(() => this.CloseWithWallet(answer));
        dialog.Open();
    }

    protected override void OnLayerAppear()
    {
        // Still null when the lookup failed, so there is nothing to price.
        if (nextEarnLevel is null)
            return;
        foreach (var entry in itemButtons)
            entry.button.SetColor(entry.price.SetupCost(nextEarnLevel.CostIn(entry.itemType), entry.itemType));
        WalletItem[] currencies = [.. itemButtons.Select(entry => new WalletItem(entry.itemType))];
        Broker.Default.Publish(new ActiveWalletBar(IsActive: true, currencies, IsSpecialCommercialCode: true));
    }

    void Decide(ItemType itemType)
    {
        // The possession is read again at the click. Holding exactly the cost is enough, and a
        // shortage leaves the dialog open.
        if (itemType.ToPossession() < nextEarnLevel!.CostIn(itemType))
        {
            this.ShowLocalizationFormatToast("InsufficientItem", itemType.ToName(0));
            return;
        }
        (answer.IsDecided, answer.ItemType) = (true, itemType);
        dialog.Close();
    }

    public sealed class ItemButton
    {
        public ItemType itemType;
        public CommonPushButton button = null!;
        public Price price = null!;
    }
}
