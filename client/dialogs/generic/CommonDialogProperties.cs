namespace Pellox.Common;

public enum TextAnchor { UpperLeft, UpperCenter, UpperRight, MiddleLeft, MiddleCenter, MiddleRight, LowerLeft, LowerCenter, LowerRight }

/// <summary>What the generic dialog says, and what its buttons do.</summary>
public sealed class CommonDialogProperties : Properties
{
    /// <summary>The caller's tag, which comes back in the answer.</summary>
    public string? ViewName { get => Get<string>("KeyViewName"); set => Set("KeyViewName", value); }

    public string? Title { get => Get<string>("KeyTitle"); set => Set("KeyTitle", value); }
    public string? SubTitle { get => Get<string>("KeySubTitle"); set => Set("KeySubTitle", value); }
    public string? Message { get => Get<string>("KeyMessage"); set => Set("KeyMessage", value); }

    public TextAnchor MessageAlignment
    {
        get => Get("KeyMessageAlignment", TextAnchor.MiddleCenter);
        set => Set("KeyMessageAlignment", value);
    }

    /// <summary>A button shows if it has a label. All texts are words, not keys, except <see cref="CheckBox"/>.</summary>
    public string? BackButton { get => Get<string>("KeyBackButton"); set => Set("KeyBackButton", value); }

    public string? ReverseBackButton { get => Get<string>("KeyReverseBackButton"); set => Set("KeyReverseBackButton", value); }
    public string? PrimaryButton { get => Get<string>("KeyPrimaryButton"); set => Set("KeyPrimaryButton", value); }
    public string? SecondaryButton { get => Get<string>("KeySecondaryButton"); set => Set("KeySecondaryButton", value); }
    public string? AlertButton { get => Get<string>("KeyAlertButton"); set => Set("KeyAlertButton", value); }
    public string? AnyButton { get => Get<string>("KeyAnyButton"); set => Set("KeyAnyButton", value); }

    /// <summary>Also runs for the back key and a click beside the dialog.</summary>
    public Action? BackButtonAction { get => Get<Action>("KeyBackAction"); set => Set("KeyBackAction", value); }

    public Action? ReverseBackButtonAction { get => Get<Action>("KeyReverseBackAction"); set => Set("KeyReverseBackAction", value); }
    public Action? PrimaryButtonAction { get => Get<Action>("KeyPrimaryAction"); set => Set("KeyPrimaryAction", value); }

    /// <summary>Queued in place of <see cref="PrimaryButtonAction"/>; the dialog closes once it has succeeded.</summary>
    public ITask? PrimaryButtonActionAsync { get => Get<ITask>("KeyPrimaryActionAsync"); set => Set("KeyPrimaryActionAsync", value); }

    public Action? SecondaryButtonAction { get => Get<Action>("KeySecondaryAction"); set => Set("KeySecondaryAction", value); }
    public Action? AlertButtonAction { get => Get<Action>("KeyAlertAction"); set => Set("KeyAlertAction", value); }
    public Action? AnyButtonAction { get => Get<Action>("KeyAnyAction"); set => Set("KeyAnyAction", value); }

    /// <summary>Runs when the pop has been asked for, with the dialog still on the stack.</summary>
    public Action? OnClosed { get => Get<Action>("KeyOnClosed"); set => Set("KeyOnClosed", value); }

    public Action? OnOpened { get => Get<Action>("KeyOnOpened"); set => Set("KeyOnOpened", value); }

    /// <summary>Only the back buttons close the dialog.</summary>
    public bool IsLockOpened { get => Get<bool>("KeyIsLockOpened"); set => Set("KeyIsLockOpened", value); }

    public bool IsRefresh { get => Get<bool>("KeyIsRefresh"); set => Set("KeyIsRefresh", value); }

    /// <summary>The back key and a click beside the dialog do nothing.</summary>
    public bool IsDisableBgButton { get => Get<bool>("KeyIsDisableBgButton"); set => Set("KeyIsDisableBgButton", value); }

    public bool UseBuiltinTitleText { get => Get<bool>("KeyUseBuiltinTitleText"); set => Set("KeyUseBuiltinTitleText", value); }
    public bool IsFrontTop { get => Get<bool>("KeyIsFrontTop"); set => Set("KeyIsFrontTop", value); }
    public string? PrimaryButtonSeCue { get => Get<string>("KeyPrimaryButtonSeCue"); set => Set("KeyPrimaryButtonSeCue", value); }

    /// <summary>Wins over <see cref="IsFrontTop"/>.</summary>
    public string? SortingLayerName { get => Get<string>("KeySortingLayerName"); set => Set("KeySortingLayerName", value); }

    /// <summary>The key of the check box's label.</summary>
    public string? CheckBox { get => Get<string>("KeyCheckBox"); set => Set("KeyCheckBox", value); }

    public bool IsOnCheckBox { get => Get<bool>("KeyIsOnCheckBox"); set => Set("KeyIsOnCheckBox", value); }

    /// <summary>Shows the check box, and hears each change of it.</summary>
    public Action<bool>? CheckButtonAction { get => Get<Action<bool>>("KeyCheckBoxAction"); set => Set("KeyCheckBoxAction", value); }

    /// <summary>The name of the built-in icon beside the title.</summary>
    public string? Icon { get => Get<string>("KeyIcon"); set => Set("KeyIcon", value); }
}
