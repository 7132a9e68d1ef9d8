namespace Pellox.Common;

/// <summary>What the dialog for long texts shows.</summary>
public sealed class TermsProperties : Properties
{
    /// <summary>The caller's tag, which comes back in the answer.</summary>
    public string? ViewName { get => Get<string>("KeyViewName"); set => Set("KeyViewName", value); }

    public string? DialogTitleLocalization
    {
        get => Get<string>("KeyDialogTitleLocalization");
        set => Set("KeyDialogTitleLocalization", value);
    }

    public string? Body { get => Get<string>("KeyBody"); set => Set("KeyBody", value); }
    public bool IsFrontTop { get => Get<bool>("KeyIsFrontTop"); set => Set("KeyIsFrontTop", value); }
    public bool IsHideWalletBar { get => Get<bool>("KeyHideWalletBar"); set => Set("KeyHideWalletBar", value); }

    public bool EnableMessageAlignmentCenter
    {
        get => Get<bool>("KeyMessageAlignmentCenter");
        set => Set("KeyMessageAlignmentCenter", value);
    }

    /// <summary>OK acts only once the text has been scrolled to its end and the box is ticked.</summary>
    public bool IsEnabledCheckBoxButton { get => Get<bool>("KeyIsEnabledCheckBox"); set => Set("KeyIsEnabledCheckBox", value); }

    public string? CheckBoxText { get => Get<string>("KeyCheckBoxText"); set => Set("KeyCheckBoxText", value); }

    /// <summary>What OK then does. The dialog stays open.</summary>
    public Action? DoubleCheckButtonAction { get => Get<Action>("KeyDoubleCheckAction"); set => Set("KeyDoubleCheckAction", value); }

    /// <summary>Take the place of the single "Close".</summary>
    public ButtonParameters[]? Buttons { get => Get<ButtonParameters[]>("KeyButtons"); set => Set("KeyButtons", value); }
}

public sealed class PopTermsDialogProperties : Properties
{
    public string? ViewName { get => Get<string>("KeyViewName"); set => Set("KeyViewName", value); }
    public ViewButtonType ClickButtonType { get => Get<ViewButtonType>("KeyOnClickButtonType"); set => Set("KeyOnClickButtonType", value); }
}
