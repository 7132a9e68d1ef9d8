namespace Korvane.Town.Inventory;

/// <summary>The jeweller's bench. The game data knows no jewels, so the sheet is empty and no button leads here.</summary>
public sealed class TownInventoryJewelSynthesizeDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;

    protected override void InitializeOnce() => dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);

    protected override void OnLayerAppearOnce() => dialog.Open();
}
