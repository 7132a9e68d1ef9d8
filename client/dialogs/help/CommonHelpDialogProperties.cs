namespace Korvane;

public sealed class CommonHelpDialogProperties : Properties
{
    /// <summary>The screen whose topics are shown.</summary>
    public string? TopViewName { get => Get<string>("KeyTopViewName"); set => Set("KeyTopViewName", value); }

    /// <summary>The entry to open and scroll to.</summary>
    public HelpFocusType FocusType { get => Get<HelpFocusType>("KeyFocusType"); set => Set("KeyFocusType", value); }
}
