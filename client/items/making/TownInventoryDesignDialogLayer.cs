/*
 * Joins two tabs under one dialog with a shared make button and wallet. The dialog's tab index is
 * the one source for which tab is current, and wallet, button text, clicks and refreshes all go
 * through it. Prepare wires the tabs and the button, and Open then picks the starting tab. On
 * return from another view the current tab is refreshed, and an agreed coin payment also sends the
 * request for new designs.
 */
using Korvane.Common.Equipment;
using Pellox.Town;

namespace Korvane.Town.Inventory;

public enum RemakeDialogTabType { SpecialDesign, Design }

/// <summary>The maker's bench: Made to Order on one tab, Maker's Choice on the other.</summary>
public sealed class TownInventoryDesignDialogLayer : ItemSheetLayer<TownInventoryDesignDialogProperties>
{
    public SpecialDesignTab specialDesignTab = null!;
    public DesignTab designTab = null!;

    protected override WalletItem[] Wallet =>
        IsSpecial ? [new(ItemType.remake_point), new(ItemType.legend_point)] : [new(ItemType.remake_point)];

    bool IsSpecial => dialog.ViewTabIndex == (int)RemakeDialogTabType.SpecialDesign;
    DesignTabBase CurrentTab => IsSpecial ? specialDesignTab : designTab;

    protected override bool Prepare()
    {
        OnTab(() =>
        {
            ShowWallet();
            dialog.GetCommonDialogButton(ButtonType.Normal1)?.NameText =
                LocalizationText.Get(IsSpecial ? "SpecialDesignTab-MakeButton" : "DesignTab-MakeButton");
            CurrentTab.Select();
        });
        // The tab is looked up at the press, not here, so one handler serves both tabs.
        dialog.OnAnswer(ButtonType.Normal1, () => CurrentTab.OnClickMake());
        specialDesignTab.OnChanged.AddListener(ShowMakeButton);
        designTab.OnChanged.AddListener(ShowMakeButton);
        return true;
    }

    protected override void Open()
    {
        // A request for the special tab is honoured only while that tab is unlocked; otherwise the
        // dialog starts on the other one.
        var isSpecial = Properties.IsSpecialDesignTab && !SpecialDesignLock.IsLocked;
        dialog.Open(new(startTabIndex: (int)(isSpecial ? RemakeDialogTabType.SpecialDesign : RemakeDialogTabType.Design)));
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        CurrentTab.Refresh();
        // Only the coin dialog returns properties of this type, and IsOk tells an agreement from a
        // mere closing. The request goes to designTab whichever tab is current.
        if (properties is PopTownInventoryDesignCoinRefreshProperties { IsOk: true })
            designTab.SendRefresh();
    }

    /// <summary>
    /// Either tab may call this, but only the current one is asked, so a change in the hidden tab
    /// cannot switch the button for the shown one.
    /// </summary>
    void ShowMakeButton() => SetUsable(ButtonType.Normal1, CurrentTab.Executable);
}
