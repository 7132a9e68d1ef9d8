namespace Pellox.Town.Home;

/// <summary>A panel of the settings. It shows while its tab is open.</summary>
public abstract class MenuOptionTabBase : Component
{
    /// <summary>The places of On and Off in a switch.</summary>
    public const int ActiveIndex = 0, InactiveIndex = 1;

    public MenuOptionTabType tabType;

    /// <summary>Once, before it is first shown.</summary>
    public abstract void Initialize();

    /// <summary>Whenever its tab is opened.</summary>
    public abstract void Refresh();

    public virtual void LayerResumeFrom(string viewName, Properties? properties) { }

    protected static void SetSwitch(CommonPushButtonGroup onOff, bool isOn) => onOff.SelectedIndex(isOn ? ActiveIndex : InactiveIndex);

    /// <summary>It also hears the switch being set to its first value.</summary>
    protected static void OnSwitch(CommonPushButtonGroup onOff, Action<bool> changed) =>
        onOff.OnValueChanged.AddListener(button => changed(button.Index == ActiveIndex));
}
