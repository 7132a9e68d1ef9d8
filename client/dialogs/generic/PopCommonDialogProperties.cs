namespace Pellox.Common;

public enum ViewButtonType { Back = 1, Primary = 2, Secondary = 3, Alert = 4, Any = 5 }

/// <summary>The generic dialog's answer to the screen below it.</summary>
public sealed class PopCommonDialogProperties : Properties
{
    /// <summary>The tag that the dialog was opened with.</summary>
    public string? ViewName { get => Get<string>("KeyViewName"); set => Set("KeyViewName", value); }

    public ViewButtonType ClickButtonType { get => Get<ViewButtonType>("KeyOnClickButtonType"); set => Set("KeyOnClickButtonType", value); }
    public bool IsRefresh { get => Get<bool>("KeyIsRefresh"); set => Set("KeyIsRefresh", value); }
}
