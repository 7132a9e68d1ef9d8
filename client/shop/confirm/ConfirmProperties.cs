/*
 * Carries arguments into the shop's confirm, box detail and purchase result dialogs, and the
 * confirm dialog's answer back out. Most values lie in the base class's store under string keys,
 * so a getter and its setter must use the same key. Packs and the closing callback are plain
 * properties beside that store. A caller fills ConfirmProperties, pushes the view, and gets
 * PopConfirmProperties when it closes.
 */
namespace Korvane.Common.Shop;

public sealed class ConfirmProperties : Properties
{
    /// <summary>The name of the view that asks.</summary>
    public string? ViewName { get => Get<string>("KeyViewName"); set => Set("KeyViewName", value); }

    /// <summary>It is paid with items, and worded as a swap.</summary>
    public bool IsExchange { get => Get<bool>("KeyIsExchange"); set => Set("KeyIsExchange", value); }

    /// <summary>
    /// Gives the dialog its pass layout and exempts the purchase from the checks made for packs.
    /// </summary>
    public bool IsMissionPass { get => Get<bool>("KeyIsMissionPass"); set => Set("KeyIsMissionPass", value); }
    /// <summary>
    /// The confirm dialog looks at this only for a mission pass.
    /// </summary>
    public bool IsPurchased { get => Get<bool>("KeyIsPurchased"); set => Set("KeyIsPurchased", value); }
    /// <summary>
    /// Shares the pass layout, but the general purchase check still applies.
    /// </summary>
    public bool IsStageUpPass { get => Get<bool>("KeyIsStageUpPass"); set => Set("KeyIsStageUpPass", value); }
    public bool IsBackButtonOnly { get => Get<bool>("keyIsBackButtonOnly"); set => Set("keyIsBackButtonOnly", value); }
    public bool IsSlider { get => Get<bool>("KeyIsSlider"); set => Set("KeyIsSlider", value); }
    /// <summary>
    /// Null until SetItemPackInfo is called, which must happen before the dialog is pushed, as it
    /// reads the pack while initializing.
    /// </summary>
    public IConfirmItemPackInfo? ItemPackInfo { get; private set; }
    public void SetItemPackInfo(IConfirmItemPackInfo pack) => ItemPackInfo = pack;
}

public sealed class PopConfirmProperties : Properties
{
    /// <summary>
    /// Copied from the request, so the receiver can tell which view had asked.
    /// </summary>
    public string? ViewName { get => Get<string>("KeyViewName"); set => Set("KeyViewName", value); }

    /// <summary>Primary if the player wants it; the caller then buys.</summary>
    public ViewButtonType ClickButtonType { get => Get<ViewButtonType>("KeyOnClickButtonType"); set => Set("KeyOnClickButtonType", value); }

    /// <summary>0 for a pass.</summary>
    public int PurchaseCount { get => Get<int>("KeyPurchaseCount"); set => Set("KeyPurchaseCount", value); }

    /// <summary>
    /// Filled in only on confirmation, so it stays null when the player backs out.
    /// </summary>
    public IConfirmItemPackInfo? ConfirmedItemPackInfo { get; set; }
}

public sealed class CommonPackItemDetailDialogProperties : Properties
{
    /// <summary>The box.</summary>
    public int ItemId { get => Get<int>("KeyItemId"); set => Set("KeyItemId", value); }
}

public sealed class CommonPurchasedDialogProperties : Properties
{
    public CommonItemListContent[]? PurchasedItems
    {
        get => Get<CommonItemListContent[]>("PurchasedItemsKey");
        set => Set("PurchasedItemsKey", value);
    }

    public string? Title { get => Get<string>("TitleKey"); set => Set("TitleKey", value); }
    public string? Message { get => Get<string>("MessageKey"); set => Set("MessageKey", value); }
    public bool HasSendToPresentBox { get => Get<bool>("HasSendToPresentBoxKey"); set => Set("HasSendToPresentBoxKey", value); }

    /// <summary>Without them the wallet bar is hidden.</summary>
    public WalletItem[]? WalletItems { get => Get<WalletItem[]>("WalletItemsKey"); set => Set("WalletItemsKey", value); }

    /// <summary>
    /// Optional; runs after the dialog has closed, and after the box view has returned if one was
    /// opened.
    /// </summary>
    public Action? OnClosed { get; set; }
}
