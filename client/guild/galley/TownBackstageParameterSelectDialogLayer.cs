namespace Pellox.Town.Backstage;

/// <summary>What a guest should gain. The choice is sent when the sheet closes.</summary>
public sealed class TownBackstageParameterSelectDialogLayer : ViewLayer<TownBackstageParameterSelectProperties>
{
    public CommonUniqueDialog dialog = null!;

    /// <summary>In the order of the parameter types, from Might on.</summary>
    public CommonPushButtonGroup buttonGroup = null!;

    protected override void OnLayerAppearOnce()
    {
        dialog.OnClosed.AddListener(OnClosed);
        dialog.Open();
        buttonGroup.UpdateSelectButton(buttonGroup.Buttons.ElementAtOrDefault(Properties.ParameterType - UnitParameterType.strength));
    }

    void OnClosed()
    {
        var chosen = UnitParameterType.strength + buttonGroup.SelectButton?.Index ?? Properties.ParameterType;
        if (chosen == Properties.ParameterType)
        {
            CloseView();
            return;
        }
        var request = new BackstageUnitParameterChangeRequest { slot_index = Properties.SlotIndex, parameter_type = (int)chosen };
        this.SendFirst(request, _ => CloseView());
    }
}
