namespace Korvane.Common.Equipment;

public sealed class CommonDialogMultiStrengthenProperties : Properties
{
    /// <summary>Sends the request, and calls what it is given once that has succeeded.</summary>
    public Action<Action>? RequestAction { get; set; }

    public int ExecutableCount { get; set; }
    public StrengthenCost Cost { get; set; }
}

/// <summary>Lists what polishing several times costs, and leaves the sending to its caller.</summary>
public sealed class CommonDialogMultiStrengthenLayer : ItemSheetLayer<CommonDialogMultiStrengthenProperties>
{
    [Below] public List<StrengthenItem> strengthenItems = [];
    public Text executableCountMessage = null!;

    protected override WalletItem[] Wallet => [new(ItemType.money)];

    protected override bool Prepare()
    {
        StrengthenItem.SetupAll(strengthenItems, Properties.Cost.Items);
        executableCountMessage.Set(Properties.ExecutableCount);
        dialog.GetCommonDialogButton(ButtonType.Normal1)?.NameText =
            LocalizationText.Format("CommonDialogMultiStrengthenLayer-ButtonStrengthen", Properties.ExecutableCount);
        dialog.OnAnswer(ButtonType.Normal1, () => Properties.RequestAction?.Invoke(() => dialog.Close()));
        return true;
    }
}
