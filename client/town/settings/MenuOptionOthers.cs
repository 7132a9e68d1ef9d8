namespace Pellox.Town.Home;

public sealed class MenuOptionOthers : MenuOptionTabBase
{
    public CommonPushButtonGroup buttonVibrateGroup = null!;

    public override void Initialize()
    {
        foreach (var button in buttonVibrateGroup.Buttons)
            button.IsDisableVibrate = true;
        OnSwitch(buttonVibrateGroup, isOn =>
        {
            if (isOn == VibrateSettings.IsVibrateButton)
                return;
            VibrateSettings.IsVibrateButton = isOn;
            VibrateUtils.Execute(VibrateType.Weak);
        });
    }

    public override void Refresh() => SetSwitch(buttonVibrateGroup, VibrateSettings.IsVibrateButton);
}
