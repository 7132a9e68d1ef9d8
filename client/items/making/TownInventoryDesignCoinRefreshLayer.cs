/*
 * Shows the price of new designs in a dialog and hands the player's answer back through the
 * properties with which it closes. Confirm marks the answer as agreed and closes the dialog; the
 * closing itself leads to Leave, which closes the view. A dialog closed in another way takes the
 * same path, only without that mark.
 */
using Korvane.Common;

namespace Pellox.Town;

public sealed class PopTownInventoryDesignCoinRefreshProperties : Properties
{
    /// <summary>The player has agreed, and can pay.</summary>
    public bool IsOk { get => Get<bool>("KeyIsOk"); set => Set("KeyIsOk", value); }
}

/// <summary>Asks whether new designs are worth their price. Whoever opened it sends the request.</summary>
public sealed class TownInventoryDesignCoinRefreshLayer : ViewLayer
{
    public CommonUniqueDialog uniqueDialog = null!;
    public CommonPriceLarge price = null!;

    readonly PopTownInventoryDesignCoinRefreshProperties popProperties = [];

    static int NeedCoin => EquipmentSettingType.need_coin_for_make_equipment.ToValue();
    /// <summary>
    /// Above 0 only while the player has too little: a price of 300 against 250 owned gives 50,
    /// against 400 it gives -100.
    /// </summary>
    static long MissingCoin => NeedCoin - ItemType.hime.ToPossession(0);

    protected override void InitializeOnce()
    {
        uniqueDialog.OnClickButton.Where(type => type == ButtonType.Normal1).Subscribe(_ => Confirm()).AddTo(this);
        uniqueDialog.OnClosed.AddListener(Leave);
        uniqueDialog.Open();
    }

    protected override void OnLayerAppear()
    {
        price.Setup(ItemType.hime, 0, NeedCoin, isShortageColor: MissingCoin > 0);
        Broker.Default.Publish(new ActiveWalletBar(true, [new WalletItem(ItemType.hime)], IsSpecialCommercialCode: true));
    }

    void Confirm()
    {
        // Without the coins the method ends here, so the dialog stays open and IsOk stays unset.
        if (!this.CanAfford(ItemType.hime, NeedCoin))
            return;
        // Must be set before Close, because OnClosed runs Leave, and that passes these properties
        // on.
        popProperties.IsOk = true;
        uniqueDialog.Close();
    }

    void Leave()
    {
        // Takes back the wallet bar that OnLayerAppear switched on.
        Broker.Default.Publish(new ActiveWalletBar(false));
        CloseView(popProperties);
    }
}
